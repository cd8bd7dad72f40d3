/*
 * Holds the steps that several tests share for the newest editor: the button that moves on,
 * pictures to upload, and the whole way to a posted listing. `writeListing` relies on the order of
 * the editor's steps and ends with the press that confirms posting. Its callers deal with what
 * appears afterwards.
 */
import { markets } from '../../e2e/features/createListing'
import type { Phone } from '../Phone'

/**
 * The button has the same test id at each step, so a caller must make sure that the intended step
 * is showing.
 */
export const next = (phone: Phone) => phone.press('test-footer-primary-button')

/** The smallest possible PNG. */
const content = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)
/**
 * All pictures share the same bytes, and only the names differ: a count of 2 gives photo-0.png and
 * photo-1.png. The stated size is what the picker reports, whatever the content.
 */
export const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({
    name: `photo-${index}.png`,
    type: 'image/png',
    content,
    width: 1600,
    height: 1200
  }))

/** Fills in all steps for a flat in a known project, and posts the listing. */
export async function writeListing(phone: Phone, price: string): Promise<void> {
  await phone.press({ text: 'Residential' })
  await phone.press({ text: 'For sale' })
  await phone.press('test-available-now')
  await next(phone)

  await phone.press('test-location-search-open')
  // A project is known in one market only, so the search text comes from the phone's market.
  await phone.type('test-location-search-text', markets[phone.market].project)
  await phone.press(/^test-location-search-result/)
  await phone.press('test-property-unit-type-option-CORNER')
  await next(phone)

  // One press on each stepper is enough to give both rooms a number.
  for (const room of ['bedrooms', 'bathrooms']) await phone.press(`test-${room}-stepper-plus-button`)
  await phone.type('test-floor-size-input-input', '980')
  await phone.press('test-furnishing-chip-FULL')
  await next(phone)
  await phone.type('test-price-input-input', price)
  await next(phone)
  await phone.type('test-description-primary-headline-input', 'Bright corner home with a river view')
  await phone.type(
    'test-description-primary-description-input',
    'Light from three sides, a new kitchen and a quiet study. Five minutes on foot to the station and the park.'
  )
  await next(phone)

  await phone.press({ button: 'Got it' })
  await phone.press('test-gallery-tile-photo')
  // Must be in place before the upload button asks for files.
  phone.files.chosen = photos(5)
  await phone.press('test-upload-media-button-0')
  // Moving on before all five are added could post the listing with fewer photos.
  await phone.see({ text: /^5 photos added/ })
  await next(phone)
  // Waits for the cost, since the next press uses the same button as the one before and would
  // otherwise risk hitting the old step.
  await phone.see('test-post-cost')
  await next(phone)
  await phone.press('test-confirm-posting-primary-button')
}
