import { analyticsEvents } from '../../sandbox/services/analytics'
import { expect, type Market, test } from '../fixtures'

const markets = [
  ['singapore', 'sg'],
  ['malaysia', 'my'],
  ['thailand', 'th']
] as const satisfies [Market, string][]

for (const [market, country] of markets) {
  test(`a link in ${market} waits for the sign-in, and others lead nowhere else`, async ({ open, sandbox }) => {
    const page = await open(market, '/listing?utm_campaign=opening')
    const campaigns = () =>
      analyticsEvents(sandbox.world).flatMap(({ event, properties }) =>
        event === 'campaign_link_opened' ? [(properties as { campaign: string }).campaign] : []
      )
    const arrive = (link: string) =>
      page.evaluate(address => {
        history.pushState(null, '', address)
        dispatchEvent(new PopStateEvent('popstate'))
      }, link)

    await page.locator('input').first().fill(`agent.${country}@example.com`)
    expect(campaigns()).toEqual([])
    await page.locator('input[type=password]').fill('Dorvelle1')
    await page.keyboard.press('Enter')
    await expect(page.getByTestId('test-home')).toBeVisible()
    await expect.poll(campaigns).toEqual(['opening'])
    await expect(page.getByTestId('test-home')).toBeVisible()

    const hostile = encodeURIComponent('https://elsewhere.example/')
    await arrive(`/Web/${hostile}?utm_campaign=hostile&link=?link=`)
    await expect.poll(campaigns).toEqual(['opening', 'hostile'])
    await expect(page.getByTestId('test-home')).toBeVisible()
    await expect(page.locator('iframe')).toHaveCount(0)
  })
}
