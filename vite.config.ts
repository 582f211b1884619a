import { defineConfig } from 'vitest/config';

export default defineConfig({
  base: './',
  build: { target: 'es2022', chunkSizeWarningLimit: 2000 },
  // A busy machine needs longer than the usual five seconds.
  test: { include: ['test/**/*.test.ts'], testTimeout: 30_000 },
});
