import { defineConfig } from '@playwright/test'
import type { Market, Platform } from './builds'
import type { Options } from './fixtures'

export default defineConfig<object, Options>({
  testDir: 'journeys',
  outputDir: '../test-results/phones',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  forbidOnly: Boolean(process.env.CI),
  // A machine that is busy with something else is no fault; a second failure is.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  // What does not come ends a journey sooner.
  timeout: 600_000,
  projects: (process.env.PHONES ?? '').split(' ').map(name => {
    const [platform, market] = name.split('-') as [Platform, Market]
    return { name, use: { platform, market }, testIgnore: market === 'sembrio' ? 'kelvaro/**' : 'sembrio/**' }
  })
})
