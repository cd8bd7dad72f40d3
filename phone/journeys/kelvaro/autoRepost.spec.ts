import { test } from '../../fixtures'
import { agentOf, signIn } from '../signIn'

test('the time of a repost is chosen on the phone’s own clock', async ({ phone }) => {
  const texts = await signIn(phone)
  for (const listing of phone.sandbox.world.listingsOf(agentOf(phone).id)) listing.autoRepost = undefined
  await phone.press({ text: texts['listings.tab'] })
  await phone.press('test-listing-card-expand')
  await phone.press('test-listing-card-ad-product-auto-repost')
  await phone.press(/^test-add-schedules-cta-/)
  // Android's dialog is agreed with at once.
  if (phone.platform === 'ios') await phone.press({ button: texts['datepicker.confirm'] })
  await phone.see({ text: /^\d\d?:\d\d/ })
  await phone.press('test-auto-repost-next')
  await phone.see(/^test-auto-repost-(duration-confirm|schedule)$/)
})
