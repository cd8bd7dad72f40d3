/*
 * Exercises the first steps of a new listing: the checks that hold back Next, the lookup of an
 * agent by licence number, and the formatting of a price while it is typed. No listing ID is
 * passed, so the forms start empty. The licence tests sign in a corporate agent and take a valid
 * number from the sandbox's sample agent.
 */
import { expect, test } from '../fixtures'

test('a company in Singapore first has to name the listing’s agent', async ({ openFeature, sandbox }) => {
  const page = await openFeature('singapore', 'ListingCreation', { screen: 'ListingType', agent: 'corporate' })
  const next = page.getByTestId('test-footer-primary-button')
  const licence = page.getByTestId('test-lister-license-input-input')
  const lister = sandbox.world.agentNamed('agent.sg@example.com')

  // Pressed on an empty form on purpose: the first missing field has to be scrolled into view, not
  // just marked.
  await next.click()
  await expect(page.getByText('Property category is required')).toBeInViewport()
  await page.getByText('Residential').click()
  await page.getByText('For rent').click()
  await page.getByText('Entire unit').click()
  await page.getByTestId('test-available-now').click()
  await licence.fill('R000000X')
  // Leaving the field triggers the lookup, so the message appears without pressing Next.
  await licence.blur()
  await expect(page.getByText('No agent is registered under this number')).toBeVisible()

  await licence.fill(lister.licence)
  await next.click()
  // The name comes from the lookup and isn't typed. Mobile number and email still have to be
  // filled in by hand.
  await expect(page.getByTestId('test-lister-name-input-input')).toHaveValue(lister.fullName)
  await page.getByTestId('test-lister-mobile-input-input').fill('91234567')
  await page.getByTestId('test-lister-email-input-input').fill('ann@example.com')
  await next.click()
  // The next step is on top of this one.
  await expect(page.getByTestId('test-footer')).toHaveCount(2)
})

test('a price can be typed, edited and pasted', async ({ openFeature }) => {
  const page = await openFeature('malaysia', 'ListingCreation', { screen: 'Price' })
  const price = page.getByTestId('test-price-input-input')
  // Types key by key, since fill() would set the text at once and skip the formatting in between.
  // The decimals are dropped.
  await price.pressSequentially('1200.50')
  await expect(price).toHaveValue('1,200')
  // Puts the caret behind the 1 of 1,200. Typing 988 there gives 1988200, and the caret has to
  // stay behind the typed digits although separators are added.
  await price.press('Home')
  await price.press('ArrowRight')
  await price.pressSequentially('988')
  await expect(price).toHaveValue('1,988,200')
  // Deleting the separator deletes the digit before it.
  await price.press('Backspace')
  await expect(price).toHaveValue('198,200')
  // The caret is behind 198, with a separator next. Delete skips it and removes the 2, so 198,200
  // becomes 19,800.
  await price.press('Delete')
  await expect(price).toHaveValue('19,800')
  // Currency, separators and a decimal part are stripped from text that arrives in one piece.
  await price.fill('RM 1,200,000.00')
  await expect(price).toHaveValue('1,200,000')
})

test('without a connection, Next says why it stays; Back on the first step leaves', async ({
  openFeature,
  sandbox,
  context
}) => {
  const page = await openFeature('singapore', 'ListingCreation', { screen: 'ListingType', agent: 'corporate' })
  await page.getByText('Residential').click()
  await page.getByText('For sale').click()
  await page.getByTestId('test-available-now').click()
  await context.setOffline(true)
  await page
    .getByTestId('test-lister-license-input-input')
    .fill(sandbox.world.agentNamed('agent.sg@example.com').licence)
  await page.getByTestId('test-footer-primary-button').click()
  await expect(page.getByText('Not checked yet', { exact: true })).toBeVisible()
  // A number that couldn't be looked up isn't a wrong number, so the field itself must not show an
  // error.
  await expect(page.getByTestId('test-lister-license-input-error-message')).toHaveCount(0)
  await page.getByRole('alert').getByRole('button').click()
  await page.getByTestId('test-footer-secondary-button').click()
  await page.getByTestId('test-exit-secondary-button').click()
  await expect(page.getByTestId('feature-page')).toBeVisible()
})
