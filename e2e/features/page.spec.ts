/*
 * Checks the sign-in of sample agents on the feature page, in each market. The page is opened,
 * reloaded and opened again for another agent, and the sandbox's request log tells how often a
 * login really took place.
 */
import type { Market } from '../fixtures'
import { expect, test } from './fixtures'

const endings: Record<Market, string> = { singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio: 'sembrio' }

for (const [market, ending] of Object.entries(endings) as [Market, string][]) {
  test(`a sample agent is signed in for ${market}, stays signed in, and can be replaced`, async ({
    openFeature,
    sandbox
  }) => {
    const requestsTo = (path: string) => sandbox.requests.filter(request => request.path.endsWith(path))
    const page = await openFeature(market)
    await expect(page.getByText(`agent.${ending}@example.com`)).toBeVisible()
    // The shared packages have loaded the agent's profile once. Sembrio's builds don't need it this early.
    const statuses = market === 'sembrio' ? [] : [200]
    await expect.poll(() => requestsTo('/users/profile').map(({ status }) => status)).toEqual(statuses)
    await page.reload()
    await expect(page.getByText(`agent.${ending}@example.com`)).toBeVisible()
    // Still one login after the reload, so the stored session was used again.
    expect(requestsTo('/jwt/login')).toHaveLength(1)

    // Another agent has to replace the stored session, which takes a second login. The unknown
    // feature name must give a message instead of a blank page.
    await openFeature(market, 'Gnomes', { agent: 'corporate' })
    await expect(page.getByText(`corporate.${ending}@example.com`)).toBeVisible()
    await expect(page.getByText('There is no feature "Gnomes"')).toBeVisible()
    expect(requestsTo('/jwt/login')).toHaveLength(2)
  })
}
