import { defineConfig } from 'vitest/config';

export default defineConfig({
  base: './',
  // The oldest phones on which it runs; src/tsconfig.json keeps newer built-ins out.
  build: { target: ['chrome74', 'ios14.5'], chunkSizeWarningLimit: 2000 },
  // A busy machine needs longer than the usual five seconds.
  test: { include: ['test/**/*.test.ts'], testTimeout: 30_000 },
});
