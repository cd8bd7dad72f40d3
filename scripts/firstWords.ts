import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'

interface FirstWords {
  /** Time since the URL was opened, in ms. */
  time: number
  /** Paths of the scripts loaded by that time. */
  scripts: string[]
}

/** Opens a page and waits until it shows any text, or `wanted` if given. */
export async function openFirstWords(page: Page, open: () => Promise<unknown>, wanted = ''): Promise<FirstWords> {
  // Pass the script as text, because compiled functions use helpers that the page doesn't have.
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
  // Wait for a console message: polling would make the page run Playwright's own scripts meanwhile.
  const shown = page.waitForEvent('console', message => message.text() === 'first words')
  await Promise.all([shown, open()])
  return page.evaluate<FirstWords>('window.firstWords')
}

/** Size of a script after gzip, in KB. */
export const compressedSize = (folder: string, script: string): number =>
  gzipSync(readFileSync(join(folder, script))).length / 1024
