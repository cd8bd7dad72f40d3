/*
 * Opens campaign links before and after the sign-in, and reads from the sandbox's analytics which
 * of them the app has handled.
 */
import { analyticsEvents } from '@sandbox/services/analytics'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

for (const [market, country, texts] of kelvaroMarkets) {
  test(`a link in ${market} waits for the sign-in, and can’t open external pages`, async ({ open, sandbox }) => {
    const page = await open(market, '/listing?utm_campaign=opening')
    const campaigns = () =>
      analyticsEvents(sandbox.world).flatMap(({ event, properties }) =>
        event === 'campaign_link_opened' ? [(properties as { campaign: string }).campaign] : []
      )
    const openLink = (link: string) =>
      page.evaluate(address => {
        history.pushState(null, '', address)
        dispatchEvent(new PopStateEvent('popstate'))
      }, link)

    await expect(page.getByText(texts['login.welcome'])).toBeVisible()
    expect(campaigns()).toEqual([])
    await signIn(page, `agent.${country}`, texts)
    await expect.poll(campaigns).toEqual(['opening'])
    await expect(page.getByTestId('test-home')).toBeVisible()

    const hostile = encodeURIComponent('https://elsewhere.example/')
    await openLink(`/Web/${hostile}?utm_campaign=hostile&link=?link=`)
    // Once the campaign is recorded the link has been processed, so the missing iframe below means
    // something.
    await expect.poll(campaigns).toEqual(['opening', 'hostile'])
    await expect(page.getByTestId('test-home')).toBeVisible()
    await expect(page.locator('iframe')).toHaveCount(0)
  })
}
