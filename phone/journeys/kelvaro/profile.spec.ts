/*
 * Fills a public profile with a photo, a document and an open house, then adds a slide to the
 * cover. These parts share one signed-in session and follow each other on the profile screen,
 * where the title or name of each new entry is the sign that it was published. The files to pick
 * are replaced before each upload, because the phone offers whatever was set last.
 */
import { firstStartDay } from '@feature/agents/events/form/eventTimes'
import { pdf } from '@sandbox/insights/pdf'
import { test } from '../../fixtures'
import { photos } from '../newestEditor'
import { signIn } from '../signIn'

test('an agent publishes a photo, a document and an open house, and changes the slideshow', async ({ phone }) => {
  await signIn(phone)
  await phone.press('test-dashboard-avatar')
  await phone.press('test-account-edit-profile')

  phone.files.chosen = photos(1)
  await phone.press('posts-add-button')
  await phone.press('post-type-modal-item-PHOTO')
  await phone.see('crop-picture')
  await phone.press('crop-confirm-button')
  await phone.type('post-title-input', 'One photo')
  await phone.press('save-post-button')
  await phone.see({ text: 'One photo' })

  // Builds a document with two pages, as its title below says.
  const content = Buffer.from(pdf(['Floor plan'], ['Prices']))
  phone.files.chosen = [{ name: 'plan.pdf', type: 'application/pdf', content }]
  await phone.press('posts-add-button')
  await phone.press('post-type-modal-item-DOCUMENT')
  await phone.type('post-title-input', 'Two pages')
  await phone.press('save-post-button')
  await phone.see({ text: 'Two pages' })

  await phone.press('event-add-button')
  await phone.press('event-format-field')
  await phone.press('event-format-open_house')
  await phone.type('event-name-input', 'Open on Sunday')
  await phone.type('event-location-input', '12 River Road')
  await phone.press('event-listing-field')
  // The pattern matches a radio button with any label, so the test doesn't depend on the name of a
  // listing.
  await phone.press({ radio: /./ })
  await phone.press('event-start-date')
  // The button for another month is labelled with its name.
  const first = firstStartDay()
  const language = phone.market === 'thailand' ? 'th' : 'en'
  // The 15th of the month after the first possible day exists in every month and lies in the
  // future. Starting from day 1 avoids an overflow, as 31 January plus a month would land in
  // March. In December, month 12 becomes January of the next year.
  const next = new Date(first.getFullYear(), first.getMonth() + 1, 1).toLocaleDateString(language, { month: 'short' })
  // The label only has to begin with the short month name, so what follows it doesn't matter.
  await phone.press({ label: new RegExp(`^${next}`) }, 'event-start-calendar')
  await phone.press({ text: '15' }, 'event-start-calendar')
  await phone.press('event-start-time')
  await phone.press('event-start-slot-10:00:00')
  // The end comes after the start, two hours later on the same scale of slots.
  await phone.press('event-end-time')
  await phone.press('event-end-slot-12:00:00')
  await phone.press('publish-event-button')
  await phone.see({ text: 'Open on Sunday' })

  phone.files.chosen = photos(1)
  await phone.press('edit-cover')
  await phone.press('cover_edit_slideshow')
  await phone.press('add-slides')
  await phone.see('slide-2')
  await phone.press('save-cover-button')
  await phone.see('edit-cover')
})
