// Renders the app icons and splash images from the logo: npm run icons
import { mkdir } from 'node:fs/promises'
import { chromium } from '@playwright/test'
import { requireChromium } from './run.mjs'

const brands = { kelvaro: '#C20000', sembrio: '#0C59BC' }
const house = 'M16 3 30 15v13a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V15z'
const arrow = 'M16 25V13m-5.5 5L16 12.5 21.5 18'

/** Returns an SVG with the logo in the middle of a square. `share` is the logo's share of the width. */
function drawing(size, share, color, ground = '') {
  const scale = (size * share) / 32
  const offset = (size - 32 * scale) / 2
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">${ground}
    <g transform="translate(${offset} ${offset}) scale(${scale})"><path fill="#fff" d="${house}"/>
    <path fill="none" stroke="${color}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="${arrow}"/></g></svg>`
}

/** Android shows the shape of this icon in a single colour, so the arrow is cut out. */
const notification = `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 32 32">
  <mask id="shape"><path fill="#fff" d="${house}"/>
  <path fill="none" stroke="#000" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="${arrow}"/></mask>
  <rect width="32" height="32" fill="#fff" mask="url(#shape)"/></svg>`

const browser = await chromium.launch({ executablePath: requireChromium() })
await mkdir('assets', { recursive: true })
const files = { notification }
for (const [brand, color] of Object.entries(brands)) {
  const square = `<rect width="100%" height="100%" fill="${color}"/>`
  const tile = `<rect width="100%" height="100%" rx="22%" fill="${color}"/>`
  files[`icon-${brand}`] = drawing(1024, 0.6, color, square)
  files[`icon-foreground-${brand}`] = drawing(1024, 0.4, color)
  files[`launch-${brand}`] = drawing(288, 0.6, color, tile)
}
for (const [name, picture] of Object.entries(files)) {
  const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } })
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${picture}`)
  await page.locator('svg').screenshot({ path: `assets/${name}.png`, omitBackground: true })
  await page.close()
}
await browser.close()
