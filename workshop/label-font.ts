/** The font in which commands write beside their pictures: a machine may have none of its own. */
import { GlobalFonts } from '@napi-rs/canvas';

GlobalFonts.registerFromPath(
  'node_modules/@expo-google-fonts/nunito/600SemiBold/Nunito_600SemiBold.ttf',
  'Nunito',
);

export const labelFont = (size: number) => `${size}px Nunito`;
