import { en } from '../../src/features/agents/texts/en'
import { expect, signIn, test } from '../fixtures'

test('what the package lacks is locked, and a lock tells whom to ask', async ({ open, context, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  agent.package.code = 'STANDARD'
  // As for packages without links.
  await context.route(/bff\/agent-profile\?/, async route => {
    const request = route.request()
    const answer = await sandbox.fetch(new Request(request.url(), { headers: await request.allHeaders() }))
    const { socialProfile: _, ...data } = (await answer.json()).data
    await route.fulfill({ headers: Object.fromEntries(answer.headers), json: { data } })
  })
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()

  const adviser = page.getByTestId('upgrade-adviser')
  const close = page.getByTestId('nav-header-close-button')
  await page.getByTestId('upgrade-learn-more').click()
  await expect(page.getByText(en.upgrade_lacks_more)).toBeVisible()
  await expect(adviser).toContainText('vanessa.chia@dorvelle.example')
  await page.screenshot({ path: 'test-results/screens/upgrade-manager.png' })
  await close.click()

  // Nobody can be asked who looks after the agent.
  await context.route(/account-manager/, route => route.abort('connectionfailed'))
  await page.getByTestId('about-add-social-links').click()
  await expect(page.getByText(en.upgrade_lacks_feature.replace('{{feature}}', en.social_links))).toBeVisible()
  await expect(adviser).toContainText('care.sg@dorvelle.example')
  await close.click()

  // What is not in the package is not offered for a change either.
  await page.getByTestId('edit-button').first().click()
  await expect(page.getByTestId('description-input')).toBeVisible()
  await expect(page.getByTestId('social-link-input-website')).toHaveCount(0)
})
