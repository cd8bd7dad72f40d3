/*
 * Publishes three kinds of posts in one session per market and takes the document further, through
 * viewing, editing and deletion. The helpers share the page: one starts a post of a given kind,
 * one swaps its file, one fills in the title and saves. Routes on the page first cut off the
 * document check and later answer for the linked website. The posts are made one after another,
 * and each is found again by its title.
 */
import { pdf } from '@sandbox/insights/pdf'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

for (const [market, country, texts] of kelvaroMarkets) {
  test(`a photo, a document and a link are published in ${market}`, async ({ open, sandbox }) => {
    test.slow()
    const page = await open(market)
    const shot = (name: string) =>
      page.screenshot({ path: `test-results/screens/posts-${market}-${name}.png`, animations: 'disabled' })
    type File = { name: string; mimeType: string; buffer: Buffer }
    // The file chooser is awaited before the click that opens it, or the event could be missed.
    // Without a file, as for a link, chooser is undefined and the optional call does nothing.
    const write = async (kind: string, file?: File) => {
      await page.getByTestId('posts-add-button').click()
      const chooser = file && page.waitForEvent('filechooser')
      await page.getByTestId(`post-type-modal-item-${kind}`).click()
      await (await chooser)?.setFiles(file!)
    }
    const replace = async (file: File) => {
      const chooser = page.waitForEvent('filechooser')
      await page.getByTestId('post-file-button').click()
      await (await chooser).setFiles(file)
    }
    // Saving is pressed twice in a row; the count of one card for the first photo checks that this
    // doesn't publish it twice.
    const publish = (title: string) =>
      page
        .getByTestId('post-title-input')
        .fill(title)
        .then(() => page.getByTestId('save-post-button').dblclick())
    // The title is matched as a substring, so 'Two pages' also finds 'Two pages, new'. The count
    // of zero after the deletion thus covers the old and the new title.
    const card = (title: string) => page.getByTestId('post-title').filter({ hasText: title })

    await signIn(page, `agent.${country}`, texts)
    // A screenshot of the current page serves as the photo, which saves a fixture file.
    const photo = { name: 'home.png', mimeType: 'image/png', buffer: await page.screenshot() }
    await page.getByTestId('test-dashboard-avatar').click()
    await page.getByTestId('test-account-edit-profile').click()

    // The page is only scrolled as far as the button that adds a post.
    await page.getByTestId('posts-add-button').evaluate(node => node.scrollIntoView({ block: 'end' }))
    await write('PHOTO', photo)
    await page.getByTestId('crop-confirm-button').click()
    // The same photo is chosen again below, so a changed address is the sign that the replacement
    // was taken up.
    const first = await page.getByTestId('post-picture').locator('img').last().getAttribute('src')
    await replace(photo)
    await page.getByTestId('crop-confirm-button').click()
    await expect(page.getByTestId('post-picture').locator('img').last()).not.toHaveAttribute('src', first!)
    await publish('One photo')
    await expect(card('One photo')).toHaveCount(1)
    // Nothing in the test scrolls after publishing, and this check doesn't either, so the page
    // itself has to bring the new post into view.
    await expect(card('One photo')).toBeInViewport()

    // The route reads this flag at each request. Setting it to true later lets the retry through
    // without registering another route.
    let isOnline = false
    await page.route('**/process-pdf/file*', route => (isOnline ? route.fallback() : route.abort()))
    const plan = {
      name: 'plan.pdf',
      mimeType: 'application/pdf',
      buffer: Buffer.from(pdf(['Floor plan'], ['Prices']))
    }
    // The bytes are those of plan.pdf and only the name differs. This one ends in an error once
    // the check gets through, while the plan is accepted, so the name decides the outcome here.
    await write('DOCUMENT', { ...plan, name: 'suspend.pdf' })
    await page.getByTestId('post-title-input').fill('Two pages')
    await expect(page.getByTestId('retry-check-button')).toBeVisible()
    await shot('unchecked')
    isOnline = true
    await page.getByTestId('retry-check-button').click()
    await expect(page.getByTestId('retry-check-button')).toHaveCount(0)
    await expect(page.getByTestId('error-overlay')).toBeVisible()
    await expect(page.getByTestId('save-post-button')).toBeDisabled()
    // Only the file is replaced. The title typed before the failed check has to survive, as the
    // published card is looked up by it.
    await replace(plan)
    // The document's pages push the form down while they render.
    await expect(page.getByRole('img', { name: 'Floor plan' })).toBeVisible()
    await page.getByTestId('save-post-button').click()
    await card('Two pages').click()
    const document = page.getByTestId('pdf-viewer').getByRole('region')
    await expect(document.getByRole('img', { name: 'Floor plan' })).toBeVisible({ timeout: 60_000 })
    // The PDF was built from two lists, one per page, so one step to the right from the first page
    // must show number 2.
    await document.press('ArrowRight')
    await expect(page.getByTestId('pdf-page-number')).toContainText('2')
    await shot('document')

    await page.getByTestId('edit-post-button').click()
    await expect(page.getByRole('img', { name: 'Floor plan' })).toBeVisible()
    await page.getByTestId('post-title-input').fill('Two pages, new')
    // Closing with a changed title asks for confirmation. Cancelling returns to the editor with
    // the new title intact, which the save below relies on.
    await page.getByTestId('nav-header-close-button').click()
    await page.getByTestId('confirmation-modal-cancel-button').click()
    await page.getByTestId('save-post-button').click()
    await expect(page.getByTestId('post-screen-title')).toHaveText('Two pages, new')
    await page.getByTestId('delete-post-button').click()
    await page.getByTestId('confirmation-modal-confirm-button').click()
    await expect(card('Two pages')).toHaveCount(0)

    // The HTML of a sandbox listing stands in for the linked website, so the preview has a real
    // page to take its picture and description from. The country field is renamed because the loop
    // already uses that name.
    const listing = sandbox.world.listings.find(({ country: where, status }) => where === country && status === 'ACT')!
    const linked = await sandbox.fetch(new Request(`http://localhost:4010/marketplace-web/listing/${listing.id}`))
    const headers = { 'access-control-allow-origin': '*' }
    const body = await linked.text()
    await page.route('https://homes.example/**', route => route.fulfill({ body, headers, contentType: 'text/html' }))
    await write('LINK')
    await page.getByTestId('post-link-input').fill('https://homes.example/1')
    await page.getByTestId('generate-preview-button').click()
    await expect(page.getByTestId('post-picture')).toBeVisible()
    await expect(page.getByTestId('post-description-input')).not.toBeEmpty()
    await shot('link')
    await publish('A home')
    await card('A home').click()
    await expect(page.getByTestId('post-screen-link')).toHaveText('homes.example')
    await shot('link-post')
  })
}
