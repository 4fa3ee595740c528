import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { defineConfig } from '@playwright/test';

// The results are outside the project, where no tool reads the traces, and each run has its own folder. The workers
// inherit its name.
process.env.JOURNEY_RESULTS ??= join(tmpdir(), `journeys-${process.pid}`);

export default defineConfig({
  testMatch: '*.journey.ts',
  testIgnore: '**/phone/**',
  globalSetup: './setup.ts',
  outputDir: process.env.JOURNEY_RESULTS,
  fullyParallel: true,
  // Each has a browser of its own, which keeps two processors busy.
  workers: Math.min(3, Math.ceil(availableParallelism() / 2)),
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  use: { actionTimeout: 30_000, navigationTimeout: 120_000, trace: 'retain-on-failure' },
});
