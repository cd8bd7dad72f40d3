import { test as base, expect } from '@playwright/test'
import { seenTips } from '../e2e/fixtures'
import type { Market, Platform } from './builds'
import { Phone } from './Phone'

export interface Options {
  platform: Platform
  market: Market
}

/** The running phone. It reports rejections by source file. The test runner would name a line of the bundle. */
let current: Phone | undefined

export const test = base.extend<{ phone: Phone }, Options & { rejections: undefined }>({
  platform: ['ios', { option: true, scope: 'worker' }],
  market: ['singapore', { option: true, scope: 'worker' }],
  rejections: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the pattern
    async ({}, use) => {
      process.removeAllListeners('unhandledRejection')
      process.on('unhandledRejection', reason => current?.rejected(reason))
      await use(undefined)
    },
    { scope: 'worker', auto: true }
  ],
  phone: async ({ platform, market }, use) => {
    const phone = new Phone(platform, market)
    current = phone
    phone.memory.plain.set('locale', JSON.stringify(seenTips))
    await phone.start()
    await use(phone)
    phone.end()
  }
})

export { expect }
