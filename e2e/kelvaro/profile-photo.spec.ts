/*
 * Uploads a generated picture as an agent's profile photo in one test per market, crops it and
 * then applies frames to it. The screen is driven through the page, while the outcome is read from
 * the sandbox's media records, so a check covers what was stored and not just what is drawn. The
 * frames are applied to the same photo in one session, so each round starts from the state the
 * round before it left behind.
 */
import { agentMedia } from '@sandbox/data/agentMedia'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} adds a new photo, then each frame around it`, async ({ open, sandbox }) => {
    test.slow()
    const page = await open(market)
    const shot = (name: string) =>
      page.screenshot({ path: `test-results/screens/photo-${market}-${name}.png`, animations: 'disabled' })
    await signIn(page, `agent.${country}`, texts)
    await page.getByTestId('test-dashboard-avatar').click()
    await page.getByTestId('test-account-edit-profile').click()
    const photo = page.getByTestId('profile-photo')
    const agent = sandbox.world.agentNamed(`agent.${country}@example.com`)
    // The records are filtered again on each call, so the result is current. Since expectations on
    // it don't retry, the page must first show that saving is over.
    const stored = () =>
      agentMedia(sandbox.world).where(({ agentId, mediaClass }) => agentId === agent.id && mediaClass === 'APPHO')

    await photo.click()
    await expect(page.getByTestId('photo-option-crop')).toBeVisible()
    await shot('options')
    // Drawing the picture in the browser avoids a binary fixture. The part of the data URL after
    // the comma is the base64 text that Buffer decodes below.
    const jpeg = await page.evaluate(() => {
      const canvas = document.createElement('canvas')
      canvas.width = 600
      canvas.height = 900
      const context = canvas.getContext('2d')!
      context.fillStyle = '#36c'
      context.fillRect(0, 0, 600, 900)
      context.fillStyle = '#fc3'
      context.fillRect(0, 0, 300, 900)
      return canvas.toDataURL('image/jpeg').split(',')[1]!
    })
    const chooser = page.waitForEvent('filechooser')
    await page.getByTestId('photo-option-upload').click()
    await (await chooser).setFiles({ name: 'me.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(jpeg, 'base64') })
    await page.getByTestId('crop-zoom-in').click()
    await shot('crop')
    await page.getByTestId('crop-confirm-button').click()
    await expect(photo).toBeInViewport()
    expect(stored()).toMatchObject([{ mimeType: 'image/jpeg', modifiedUrl: undefined }])

    // The default frame comes last on purpose: after two drawn frames, a missing modifiedUrl
    // proves that it was removed, not that it never existed.
    for (const [frame, isDrawnIn] of [
      ['teal', true],
      ['callNow', true],
      ['default', false]
    ] as const) {
      await photo.click()
      await page.getByTestId('photo-option-frame').click()
      await page.getByTestId(`edit-profile-frame-option-${frame}`).click()
      await shot(frame)
      await page.getByTestId('apply-frame-button').click()
      await expect(page.getByTestId('apply-frame-button')).toHaveCount(0)
      expect(stored().map(({ modifiedUrl }) => modifiedUrl !== undefined)).toEqual([isDrawnIn])
    }
    await shot('profile')
  })
}
