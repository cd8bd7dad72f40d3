/*
 * Creates one project for each space-separated name in `PHONES`, on top of the settings for
 * browsers.
 */
import { defineConfig } from '@playwright/test'
import browsers from '../playwright.config'
import type { Market, Platform } from './builds'
import type { Options } from './fixtures'

export default defineConfig<object, Options>({
  ...browsers,
  testDir: 'journeys',
  outputDir: '../test-results/phones',
  // A missing element ends a journey much sooner.
  timeout: 600_000,
  use: {},
  projects: (process.env.PHONES ?? '').split(' ').map(name => {
    // For example, "ios-sembrio" becomes platform "ios" and market "sembrio", and skips the
    // journeys in `kelvaro`. Any other market skips those in `sembrio`.
    const [platform, market] = name.split('-') as [Platform, Market]
    return { name, use: { platform, market }, testIgnore: market === 'sembrio' ? 'kelvaro/**' : 'sembrio/**' }
  })
})
