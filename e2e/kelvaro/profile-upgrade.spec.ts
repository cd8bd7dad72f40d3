/*
 * Signs in an agent with a smaller package and checks what the profile editor withholds. The
 * package is changed in the sandbox's world, and the profile response is trimmed on its way to the
 * page. Two locks are then opened, one while the account manager can be loaded and one while it
 * can't, to compare the contact shown.
 */
import { en } from '@feature/agents/texts/en'
import { expect, signIn, test } from '../fixtures'

test('what isn’t in the package is locked, and a lock shows whom to contact', async ({ open, context, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  // The agent is changed before the page opens, so the first profile it loads already reflects the
  // package.
  agent.package.code = 'STANDARD'
  // Simulate a package without links.
  await context.route(/bff\/agent-profile\?/, async route => {
    const request = route.request()
    const response = await sandbox.fetch(new Request(request.url(), { headers: await request.allHeaders() }))
    // Only socialProfile is dropped; the other fields of data and the response headers are passed
    // on.
    const { socialProfile: _, ...data } = (await response.json()).data
    await route.fulfill({ headers: Object.fromEntries(response.headers), json: { data } })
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

  // The account manager can't be loaded.
  await context.route(/account-manager/, route => route.abort('connectionfailed'))
  // With the manager's request failing, the lock must still name a contact, now the general care
  // address.
  await page.getByTestId('about-add-social-links').click()
  await expect(page.getByText(en.upgrade_lacks_feature.replace('{{feature}}', en.social_links))).toBeVisible()
  await expect(adviser).toContainText('care.sg@dorvelle.example')
  await close.click()

  // What isn't in the package can't be edited either.
  await page.getByTestId('edit-button').first().click()
  await expect(page.getByTestId('description-input')).toBeVisible()
  // The form is known to be open by now, so a count of zero means the field is left out, not that
  // it is still loading.
  await expect(page.getByTestId('social-link-input-website')).toHaveCount(0)
})
