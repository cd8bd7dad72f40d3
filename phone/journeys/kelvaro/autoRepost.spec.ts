/*
 * Schedules a repost of one listing, from its card to the confirmation, and waits until the
 * service holds the schedule. The platform decides whether the time picker needs a press, and the
 * market whether a period must be chosen.
 */
import { test } from '../../fixtures'
import { agentOf, signIn } from '../signIn'

test('a repost is scheduled with the native time picker', async ({ phone }) => {
  const texts = await signIn(phone)
  const listings = phone.sandbox.world.listingsOf(agentOf(phone).id)
  // Removes existing schedules, so that the last check can only succeed through a new one.
  for (const listing of listings) listing.autoRepost = undefined
  await phone.press({ text: texts['listings.tab'] })
  await phone.press('test-listing-card-expand')
  await phone.press('test-listing-card-ad-product-auto-repost')
  await phone.press(/^test-add-schedules-cta-/)
  // Android's dialog is confirmed automatically.
  if (phone.platform === 'ios') await phone.press({ button: texts['datepicker.confirm'] })
  await phone.see({ text: /^\d\d?:\d\d/ })
  await phone.press('test-auto-repost-next')
  // In Thailand, the period has already been chosen.
  if (phone.market !== 'thailand') {
    await phone.see('test-auto-repost-duration-confirm')
    const [first, last] = [0, 14].map(days => new Date(Date.now() + days * 86_400_000))
    // The locale en-CA writes dates as 2030-01-20, the form in which the test ids of the days
    // contain them.
    const choose = (day?: Date) => phone.press(`test-auto-repost-duration-${day?.toLocaleDateString('en-CA')}-cta`)
    await choose(first)
    // From 20 January, the last day is 3 February, so the calendar must turn a page. Fourteen days
    // cross one month boundary at most, so one press is enough.
    if (first?.getMonth() !== last?.getMonth()) await phone.press('test-auto-repost-duration-next-month')
    await choose(last)
    await phone.press('test-auto-repost-duration-confirm')
  }
  await phone.press('test-auto-repost-schedule')
  await phone.press({ button: texts['common.confirm'] })
  await phone.until('the schedule in the service', () => listings.some(({ autoRepost }) => autoRepost))
})
