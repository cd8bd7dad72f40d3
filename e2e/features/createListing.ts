/*
 * Holds the steps that the listing tests share. A step starts on the screen where the one before
 * it ended, so their order matters: chooseSale, then pickProject or typeAddress, pressNext,
 * fillInUnitToGallery, the photos, and post. The market decides the language of the labels, the
 * address fields and whether there is a marketplace screen. Only newestListing reads the sandbox
 * instead of the page.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import type { Market } from '../fixtures'
import { expect } from './fixtures'

/** Suffix of the agents' names, and a project that the search finds, by market. */
export const markets: Record<Market, { ending: string; project: string }> = {
  singapore: { ending: 'sg', project: 'Marlowe Quays' },
  malaysia: { ending: 'my', project: 'Kiara Cempaka' },
  thailand: { ending: 'th', project: 'ลุมพินี อาร์เดน' },
  sembrio: { ending: 'sembrio', project: 'Kiara Cempaka' }
}

const isThai = (market: Market) => market === 'thailand'
/**
 * Sembrio has the same address fields and marketplace screen as Malaysia, so both are asked for
 * together.
 */
const isMalaysian = (market: Market) => market === 'malaysia' || market === 'sembrio'

/**
 * Takes the last match in the document, as Playwright refuses to click a locator that matches
 * several elements.
 */
export const pressNext = (page: Page) => page.getByTestId('test-footer-primary-button').last().click()

/**
 * The highest ID counts as the newest. An agent without listings makes this throw, since reduce
 * has no initial value to fall back on.
 */
export function newestListing({ world }: Sandbox, market: Market) {
  const listings = world.listingsOf(world.agentNamed(`agent.${markets[market].ending}@example.com`).id)
  return listings.reduce((newest, listing) => (listing.id > newest.id ? listing : newest))
}

/**
 * Labels are matched exactly, because Playwright otherwise accepts any text that contains them,
 * whatever its case. The last press leads to the location.
 */
export async function chooseSale(page: Page, market: Market) {
  await page.getByText(isThai(market) ? 'ที่อยู่อาศัย' : 'Residential', { exact: true }).click()
  await page.getByText(isThai(market) ? 'ขาย' : 'For sale', { exact: true }).click()
  await page.getByTestId('test-available-now').click()
  await pressNext(page)
}

/**
 * Stays on the location screen, so that a test can change fields or pick another project before it
 * presses next.
 */
export async function pickProject(page: Page, name: string) {
  await page.getByTestId('test-location-search-open').click()
  await page.getByTestId('test-location-search-text').fill(name)
  // Results of an earlier search stay until the new ones have loaded.
  await page
    .getByTestId(/^test-location-search-result/)
    .filter({ hasText: name })
    .click()
  await page.getByTestId('test-property-unit-type-option-CORNER').click()
}

/**
 * Both test IDs are built from the field: "state" with "TH10" presses test-state-input, then
 * test-state-option-TH10.
 */
export async function choose(page: Page, field: string, option: string) {
  await page.getByTestId(`test-${field}-input`).click()
  await page.getByTestId(`test-${field}-option-${option}`).click()
}

/** Enters a terraced house that no search finds. */
export async function typeAddress(page: Page, market: Market, name: string) {
  await page.getByTestId('test-location-search-open').click()
  await page.getByTestId('test-location-search-text').fill(name)
  await page.getByTestId('test-location-search-manual-entry-link').click()
  await page.getByTestId('test-property-type-option-L').click()
  await page.getByTestId(`test-property-sub-type-option-${isThai(market) ? 'TOWN' : 'TERRA'}`).click()
  await page.getByTestId('test-property-unit-type-option-CORNER').click()
  if (isMalaysian(market)) {
    // The wider area is chosen first, and the codes nest accordingly: my-kul-che starts with
    // my-kul, as TH1039 below starts with TH10.
    await choose(page, 'state', 'my-kul')
    await choose(page, 'city', 'my-kul-che')
    // With "other", the township is typed into a field of its own.
    await choose(page, 'township', 'other')
    await page.getByTestId('test-township-text-input').fill('Taman Elm')
    await page.getByTestId('test-title-type-option-I').click()
  } else if (isThai(market)) {
    await choose(page, 'state', 'TH10')
    await choose(page, 'city', 'TH1039')
  } else await choose(page, 'district', 'D10')
  await page.getByTestId('test-tenure-option-F').click()
}

/**
 * Each language has a pair, the headline before the description, which is the order in which
 * fillInUnitToGallery takes it apart.
 */
const texts = {
  en: [
    'Bright corner home with a river view',
    'Light from three sides, a new kitchen and a quiet study. Five minutes on foot to the station, schools and the park.'
  ],
  th: [
    'บ้านมุม วิวแม่น้ำ ใกล้รถไฟฟ้า',
    'ห้องมุมกว้างขวาง แสงธรรมชาติทั้งวัน ครัวใหม่ พร้อมเข้าอยู่ เดินห้านาทีถึงสถานีรถไฟฟ้า สวนสาธารณะและโรงเรียนอยู่ใกล้'
  ]
} as const

/** Fills in everything from the unit details to the gallery. */
export async function fillInUnitToGallery(page: Page, market: Market) {
  // A room is named once per press, so both counts go up by two.
  for (const room of ['bedrooms', 'bedrooms', 'bathrooms', 'bathrooms'])
    await page.getByTestId(`test-${room}-stepper-plus-button`).click()
  await page.getByTestId('test-floor-size-input-input').fill('1200')
  if (!isThai(market)) await page.getByTestId('test-furnishing-chip-FULL').click()
  await pressNext(page)
  await page.getByTestId('test-price-input-input').fill('1500000')
  await pressNext(page)
  // The entries pair a position with a language. Thailand gives 0 with "th" for the primary text
  // and 1 with "en" for the secondary one; the other markets give only 0 with "en".
  for (const [place, language] of isThai(market) ? (['th', 'en'] as const).entries() : (['en'] as const).entries()) {
    const field = `test-description-${place === 0 ? 'primary' : 'secondary'}`
    const [headline, description] = texts[language]
    await page.getByTestId(`${field}-headline-input`).fill(headline)
    await page.getByTestId(`${field}-description-input`).fill(description)
  }
  await pressNext(page)
}

/** The smallest possible PNG. */
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)

/**
 * The names depend on the index alone, so a second call with 5 offers photo-0.png to photo-4.png
 * again. A test of repeated uploads relies on that. The bytes are the same for all files.
 */
export async function pickPhotos(page: Page, count: number) {
  await page.getByTestId('test-gallery-tile-photo').click()
  // The wait must be in place before the button is pressed, or the file chooser could open
  // unnoticed.
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('test-upload-media-button-0').click()
  const names = Array.from({ length: count }, (_, index) => `photo-${index}.png`)
  await (await chooser).setFiles(names.map(name => ({ name, mimeType: 'image/png', buffer: pixel })))
}

/**
 * The pattern ends after the digits, which leaves out longer test IDs and lets shownPhotos read
 * the number from the end.
 */
const photos = (page: Page) => page.getByTestId(/^test-listing-images-item-\d+$/)

/** Adds five photos, and waits until the recognized ones have captions. */
export async function addPhotos(page: Page) {
  await pickPhotos(page, 5)
  // Looks for a 5 with a 4 somewhere after it: five photos, four of them recognized.
  await expect(page.getByTestId('test-gallery-tile-photo')).toHaveText(/5.+4/)
  await expect(photos(page)).toHaveCount(5)
}

/** Returns the IDs of the photos, in the order in which the agent sees them. */
export async function shownPhotos(page: Page) {
  // Reads the tiles that are there at this moment, without waiting, so callers poll while the
  // number still changes. The ID test-listing-images-item-42 becomes 42, and no tiles give an
  // empty list.
  const ids = await photos(page).evaluateAll(tiles => tiles.map(tile => tile.getAttribute('data-testid')))
  return ids.map(id => Number(id?.split('-').at(-1)))
}

/**
 * Needs the viewer to be open, and acts on the photo that it shows.
 */
export const actOnPhoto = (page: Page, action: string) =>
  page.getByTestId(`test-listing-images-viewer-action-option-${action}`).click()

/** Goes from the gallery to the last step, and presses the button that posts the listing. */
export async function publish(page: Page, market: Market) {
  await pressNext(page)
  if (isMalaysian(market)) {
    // Waiting for the marketplaces keeps the second press from hitting the button of the screen
    // before.
    await expect(page.getByTestId(/^test-marketplace-/).first()).toBeVisible()
    await pressNext(page)
  }
  await expect(page.getByTestId('test-post-cost')).toBeVisible()
  await pressNext(page)
  await page.getByTestId('test-confirm-posting-primary-button').click()
}

/** Posts the listing from the gallery, and waits until that is done. */
export async function post(page: Page, market: Market) {
  // publish returns right after its last press, so checks of the posted listing need the wait that
  // follows.
  await publish(page, market)
  await expect(page.getByTestId('feature-page')).toBeVisible()
}
