/**
 * The buttons that every screen and level carries along its edge. The page decides which of them
 * show, gives the first two their icons, and leads presses on.
 */
import { by, off, outline, picture, rig, scene, still, whole } from '../../library/notation.ts';
import { asButton } from '../../platform/display/button.ts';

export const Symbol30_ = scene({}).does({ 0: whole });
export const Symbol9_ = scene({}).does({ 0: whole });
export const moreGamescopylumoGames = still(
  picture('FlowerLogo_').at(-65.5, -73.4).scale(0.462),
).does({ 0: whole });

/** Full screen: enter it, and leave it. */
export const Symbol9 = still(picture('Bitmap31').at(-31, -30.5).scale(0.5));
export const Symbol22copy = still(picture('Bitmap61').at(-31.5, -30.2).scale(0.5));
export const Symbol19_ = scene({
  fullScreen2: Symbol22copy.at(-0.5, 0.3),
  fullScreen1: Symbol9.at(0.1, 0.2),
}).does({ 0: whole });

const glint = outline('M0-4Q.6-.6 4 0Q.6.6 0 4Q-.6.6-4 0Q-.6-.6 0-4z', '#fff');

/** Glints that fly apart. */
export const mcParticleInternal_linknw = rig({
  glints: [
    glint.at(-26.5, 13.2).scale(1.2),
    glint.at(30.3, -29.9).scale(0.8),
    glint.at(3.2, -5.3).scale(1.4),
    glint.at(7.5, 29.4),
    glint.at(42.2, -2.2).scale(1.4),
    glint.at(48.3, 41.1).scale(1.2),
    glint.at(-9.5, 61.8).scale(0.8),
    glint.at(19.5, 54.7),
  ],
}).pose(14, {
  13: {
    glints: [
      by(-26.1, -32.3).scale(0.6),
      by(10.9, -6.5).scale(0.4),
      by(-11.2, -39.7).scale(0.6),
      by(-24, -24.3).scale(0.4),
      by(52, 12.8).scale(0.6),
      by(41.7, 46).scale(0.6),
      by(-25.4, 29.3).scale(0.4),
      by(4.3, 34.7).scale(0.4),
    ],
  },
});

/** They sweep over the logo and back. */
export const Mc_logoTotal_Linkcopynw = rig({
  burst: mcParticleInternal_linknw.at(-127, -3.4).scale(0.618).turn(11.2),
}).pose(57, { 26: { burst: by(300.8, -6) }, 56: { burst: by(0, 0) } });

/** The logo, which glitters under the mouse. */
export const Symbol1copy2 = rig({
  logo: picture('lim1').at(-161.5, -36.5),
  sparkle: Mc_logoTotal_Linkcopynw.at(-56.3, -2).pivot(-12, 5.9),
})
  .states({
    rest: { sparkle: off },
    over: { logo: picture('lim2').at(-162, -37) },
    down: { sparkle: off },
    area: { sparkle: off },
  })
  .does({ rest: asButton });

/** From bottom to top, as they stand on every screen and level. */
export const linkButtons = {
  BtnFacebook: Symbol30_.at(38.8, 35),
  BtnYouTube: Symbol9_.at(114.6, 35),
  BtnLMG: Symbol1copy2.at(650.1, 31.1).scale(0.9).pivot(0.1, 0.1),
  fullScreenBtn: Symbol19_.at(190.3, 35),
  moreBtn: moreGamescopylumoGames.at(48.8, 433.8).scale(0.741, 0.733),
};
