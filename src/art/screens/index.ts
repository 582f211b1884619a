export * from './credits.ts';
export * from './instruction.ts';
export * from './level-up.ts';
export * from './lumo.ts';
export * from './nilo.ts';
export * from './twinkle.ts';
export * from './welcome.ts';
export * from './win.ts';
