export * from './level-instruction.ts';
