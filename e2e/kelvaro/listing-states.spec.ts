/*
 * Follows listings through their changes of state: confirming availability, marking as sold, and
 * saving, sharing or regenerating a video. Two further tests cover the tips that introduce buttons
 * on the cards, on a very small screen where a tip's target can start out of sight. Most tests
 * pick a listing with the needed state from the sandbox, find its card through `openListing`, and
 * compare the card with the sandbox object, which changes in place.
 */
import type { Page } from '@playwright/test'
import type { Listing } from '@sandbox/data/types'
import { expect, type Market, signIn, test } from '../fixtures'
import { english, thai } from '../texts'
import { cards, chooseAction, findCard } from './cards'

/** Opens the listings tab, and searches for this listing. */
async function openListing(page: Page, id: number, texts = english) {
  await page.getByRole('tab', { name: texts['listings.tab'] }).click()
  return findCard(page, { id }, texts)
}

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/listing-${name}.png` })

test('agents confirm whether a listing is still available', async ({ open, sandbox }) => {
  const page = await open('malaysia')
  const own = sandbox.world.listingsOf(sandbox.world.agentNamed('agent.my@example.com').id)
  // The sandbox data must give this agent a listing with such a prompt, or the test stops at the
  // next use.
  const reported = own.find(({ prompt }) => prompt?.type === 'NLA_CONFIRMED_PROMPT')!
  await signIn(page, 'agent.my')
  const card = await openListing(page, reported.id)
  await card.getByTestId('test-listing-availability-prompt').click()
  // Nothing has been chosen yet, so there is nothing to send.
  await expect(page.getByTestId('test-update-status')).toBeDisabled()
  await picture(page, 'availability')
  await page.getByTestId('test-in_offer').click()
  await page.getByTestId('test-update-status').click()
  await expect(page.getByTestId('test-update-status')).toBeHidden()
  await expect(card).toContainText(english['listing_availability_status.ongoing-offer.alert.text'])

  await chooseAction(card, 'update-status')
  await page.getByTestId('test-completed').click()
  await page.getByTestId('test-update-status').click()
  // A completed listing leaves the list of active ones.
  await expect(card).toBeHidden()
  expect(reported.status).toBe('COMP')
})

test('the way to confirm availability is introduced once', async ({ page, open }) => {
  await page.addInitScript(() => {
    // The introductions of the home screen would appear first.
    const seen = JSON.stringify({
      isNewInstall: false,
      hasPriceRevisionOnBoardScreenShown: ['en'],
      hasNotificationCenterOnboardingShown: true,
      hasShownSellWithMeOnboardingModal: true
    })
    // This script runs again at the reload below. `sessionStorage` survives a reload, so the mark
    // set at the first start prevents a second write, which would erase the app's note that the
    // tip was shown and bring the tip back.
    if (!sessionStorage.getItem('isNewcomer')) localStorage.setItem('locale', seen)
    sessionStorage.setItem('isNewcomer', 'yes')
  })
  await open('malaysia')
  await page.setViewportSize({ width: 320, height: 700 })
  await signIn(page, 'agent.my')
  const tip = page.getByText(english['listing-availability-status.tip.action-title'])
  const openTab = () => page.getByRole('tab', { name: english['listings.tab'] }).click()
  await openTab()
  await expect(tip).toBeVisible()
  // On a phone this small, the first card begins at the bottom of the screen.
  await page.mouse.move(160, 300)
  await page.mouse.wheel(0, 300)
  await picture(page, 'tip')
  await tip.click()
  await expect(tip).toBeHidden()

  await page.reload()
  await openTab()
  // Waits for the list first, since the tip would also be hidden while nothing has loaded.
  await expect(cards(page).first()).toBeVisible()
  await expect(tip).toBeHidden()
})

test('a tip waits until its target is visible', async ({ page, open }) => {
  await page.addInitScript(() => {
    // The availability tip counts as shown, which leaves the performance tip as the one to appear.
    // No guard against a second run is needed, as this test doesn't reload.
    const seen = {
      hasListingAvailabilityTipShown: true,
      hasNotificationCenterOnboardingShown: true,
      hasShownSellWithMeOnboardingModal: true
    }
    localStorage.setItem('locale', JSON.stringify(seen))
  })
  await open('singapore')
  await page.setViewportSize({ width: 320, height: 568 })
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['listings.tab'] }).click()
  const tip = page.getByText(english['lpi.tooltip.desc'])
  // The tab bar covers the button, and the tip would cover everything that can be pressed.
  await expect(page.getByTestId('test-listing-performance-button').first()).toBeAttached()
  // Gives the tip time to appear too early. The check after it would otherwise pass at once and
  // prove nothing.
  await page.waitForTimeout(1000)
  await expect(tip).toBeHidden()

  // The wheel scrolls whatever is under the mouse, so the pointer has to be over the list.
  await page.getByTestId('test-my-listings-list').hover()
  await page.mouse.wheel(0, 300)
  await expect(tip).toBeInViewport()
  await picture(page, 'performance-tip')
  // A press on the tip isn't one on the button that it points at.
  await tip.click()
  // Had the press reached the button underneath, the performance screen would have replaced the
  // list.
  await expect(page.getByTestId('test-my-listings-list')).toBeVisible()
  await page.getByTestId('test-tooltip-close').click()
  await expect(tip).toBeHidden()
})

test('in Thailand a listing is marked as sold after two confirmations', async ({ open, sandbox }) => {
  const page = await open('thailand')
  const own = sandbox.world.listingsOf(sandbox.world.agentNamed('agent.th@example.com').id)
  const listing = own.find(({ status }) => status === 'ACT')!
  await signIn(page, 'agent.th', thai)
  const card = await openListing(page, listing.id, thai)
  await card.getByTestId('test-listing-card-more').click()
  // The menu offers marking as sold in place of the status update used in Malaysia.
  await expect(page.getByTestId('test-option-update-status')).toHaveCount(0)
  await page.getByTestId('test-option-mark-sold').click()
  // Choosing the option merely opens the dialog; the status changes after the second confirmation.
  expect(listing.status).toBe('ACT')
  const dialog = page.getByTestId('alert-dialog')
  await dialog.getByRole('button', { name: thai['listings.mark_sold'], exact: true }).click()
  await expect(card).toBeHidden()
  expect(listing.status).toBe('COMP')
})

/**
 * Ends with the player open, as both video tests need it. The texts are English by default, so the
 * market has to be an English one. The picture's name includes the video:
 * `listing-film-singapore-tour.mp4.png`.
 */
async function openVideo(page: Page, market: Market, listing: Listing) {
  const card = await openListing(page, listing.id)
  await card.getByTestId('test-ai-video-gen-button').click()
  await expect(page.getByTestId('test-ai-video-player')).toBeVisible()
  await picture(page, `film-${market}-${listing.aiVideo}`)
}

test('a listing’s video is saved and shared', async ({ open, sandbox }) => {
  const page = await open('singapore')
  const listing = sandbox.world.listings.where(({ aiVideo, country }) => aiVideo === 'tour.mp4' && country === 'sg')[0]!
  await signIn(page, 'agent.sg')
  await openVideo(page, 'singapore', listing)
  for (const [button, name] of [
    ['download', 'listing_ai_video'],
    ['share', 'ai_video']
  ]) {
    // Starts listening before the press, because a download that begins quickly would otherwise be
    // missed. Sharing is expected to produce a file as well.
    const [download] = await Promise.all([
      page.waitForEvent('download'),
      page.getByTestId(`test-ai-video-${button}`).click()
    ])
    // For a listing with id 42 the names are `42_listing_ai_video.mp4` and `42_ai_video.mp4`.
    expect(download.suggestedFilename()).toBe(`${listing.id}_${name}.mp4`)
    if (button === 'download') await expect(page.getByText('Downloaded to Videos folder')).toBeVisible()
  }
})

test('a deleted video is neither saved nor shared; a new one replaces it', async ({ open, sandbox }) => {
  const page = await open('singapore')
  const listing = sandbox.world.listings.where(({ aiVideo, country }) => aiVideo === 'gone.mp4' && country === 'sg')[0]!
  let downloads = 0
  // Registered before either button is pressed, so the count covers saving and sharing.
  page.on('download', () => {
    downloads += 1
  })
  await signIn(page, 'agent.sg')
  await openVideo(page, 'singapore', listing)
  await page.getByTestId('test-ai-video-download').click()
  await expect(page.getByText('Download started')).toBeVisible()
  await page.getByTestId('test-ai-video-share').click()
  await expect(page.getByText(english['aivideo.missing'])).toBeVisible()
  // Read after the message about the missing video, when both presses have been dealt with.
  expect(downloads).toBe(0)

  await page.getByTestId('test-ai-video-regenerate').click()
  await expect(page.getByText(english['aivideo.regenerate.success-toast.message'])).toBeVisible()
  await expect(page.getByTestId('test-ai-video-player')).toBeHidden()
  // The new video has replaced the deleted one in the sandbox too, not just on the screen.
  expect(listing.aiVideo).toBe('tour.mp4')
})
