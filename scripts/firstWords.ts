import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'

interface FirstWords {
  /** Milliseconds since the address was opened. */
  time: number
  /** The scripts that the page had fetched by then. */
  scripts: string[]
}

/** Opens an address and waits for the first words on the screen, or for some of them. */
export async function openFirstWords(page: Page, open: () => Promise<unknown>, wanted = ''): Promise<FirstWords> {
  // Text, since the page would not know the helpers that the compiler puts into functions.
  await page.addInitScript(`
    requestAnimationFrame(function look() {
      const words = document.getElementById('root')?.textContent.trim()
      if (!words || !words.includes(${JSON.stringify(wanted)}) || document.getElementById('launch-screen')) return requestAnimationFrame(look)
      const time = performance.now()
      const fetched = performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname)
      window.firstWords = { time, scripts: [...new Set(fetched)].filter(path => path.endsWith('.js')) }
      console.debug('first words')
    })
  `)
  // Asking the page itself would have it read Playwright's own scripts meanwhile.
  const shown = page.waitForEvent('console', message => message.text() === 'first words')
  await Promise.all([shown, open()])
  return page.evaluate<FirstWords>('window.firstWords')
}

/** Kilobytes of a script as it travels. */
export const compressedSize = (folder: string, script: string): number =>
  gzipSync(readFileSync(join(folder, script))).length / 1024
