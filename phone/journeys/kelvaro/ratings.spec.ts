/*
 * Appeals against the agent's first review and replies to the second. Both texts go through
 * `send`, which deals with the confirmation. The appeal is checked in the service, the reply on
 * the screen.
 */
import { setTimeout as sleep } from 'node:timers/promises'
import { reviews } from '@sandbox/profiles/reviews'
import { expect, test } from '../../fixtures'
import { agentOf, signIn } from '../signIn'

test.skip(({ market }) => market !== 'singapore', 'Only Singapore has reviews')

test('an agent appeals against one review, and replies to another', async ({ phone }) => {
  await signIn(phone)
  const { id } = agentOf(phone)
  // Reads the store at each call, so the appeal is seen after it was sent. The ids end in the
  // number of the review, as do those of the cards.
  const stored = (index: number) => reviews(phone.sandbox.world).get(`review-${id}-${index}`)
  // The button that sends and the one that confirms have the same test id. The title in between
  // tells that the first press has opened the confirmation, and the second press then confirms.
  const send = async () => {
    await phone.press('test-agent-rating-review-message-cta')
    await phone.see('test-agent-rating-review-status-report-title')
    // The button ignores presses for a moment, in case they belong to a double tap.
    await sleep(600)
    await phone.press('test-agent-rating-review-message-cta')
  }
  await phone.press('test-rating-entry-view')
  await phone.press(`test-agent-rating-review-card-review-${id}-1`)
  await phone.press('test-arr-appeal-detail-cta')
  await phone.type('test-agent-rating-review-reply-input', 'I have never met this customer.')
  await send()
  await phone.see('test-arr-reply-detail-cta')
  expect(stored(1)?.appeal?.text).toBe('I have never met this customer.')
  // Returns to the cards, where the second review is chosen.
  await phone.press('test-back-button')

  await phone.press(`test-agent-rating-review-card-review-${id}-2`)
  await phone.press('test-arr-reply-detail-cta')
  await phone.type('test-agent-rating-review-reply-input', 'Thank you, Rachel!')
  await send()
  await phone.see({ text: 'Thank you, Rachel!' })
})
