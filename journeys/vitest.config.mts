import { defineConfig } from 'vitest/config';

// Each file has a browser and a local service of its own, so files run side by side.
export default defineConfig({
  test: {
    include: ['journeys/**/*.journey.ts'],
    environment: 'node',
    globalSetup: 'journeys/setup.ts',
    pool: 'forks',
    maxWorkers: 4,
    // A busy machine may keep a story waiting; one that goes well is no slower for it.
    testTimeout: 180_000,
    hookTimeout: 60_000,
    expect: { poll: { timeout: 20_000 } },
  },
});
