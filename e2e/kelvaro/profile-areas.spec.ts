/*
 * Changes an agent's estates and then the districts, and compares the result both on the page and
 * in the sandbox's stored profile. The estates are saved straight away. The districts are first
 * refused while the agent tries to go back, and then saved from the same form.
 */
import { en } from '@feature/agents/texts/en'
import type { Route } from '@playwright/test'
import { profileOf } from '@sandbox/profiles/profiles'
import { expect, signIn, test } from '../fixtures'

const districts = /operated-areas/

test('an agent changes districts and estates; the selection survives an error', async ({ open, context, sandbox }) => {
  const page = await open('singapore')
  const picture = (name: string) => page.screenshot({ path: `test-results/screens/areas-${name}.png` })
  await signIn(page, 'agent.sg')
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  const section = page.getByTestId('operates-in-details')
  await section.scrollIntoViewIfNeeded()
  await picture('section')

  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  // Fetched once, before the edits: the later checks rely on saves changing this same object.
  const stored = profileOf(sandbox.world, agent, new Date())
  await page.getByTestId('edit-areas-700').click()
  await expect(page.getByTestId('checkbox-3')).toBeChecked()
  await page.getByTestId('checkbox-3').click()
  await page.getByTestId('checkbox-2').click()
  await picture('estates')
  const save = page.getByTestId('save-operates-in-button')
  await save.dblclick()
  await expect(section).toContainText('Bedok')
  await expect(section).not.toContainText('Bishan')
  // Estate 3 was unticked, 18 was left alone and 2 was added at the end. The section's text is
  // awaited first because this check doesn't retry.
  expect(stored.hdbEstates).toEqual(['18', '2'])

  await page.getByTestId('edit-areas-200').click()
  await page.getByTestId('checkbox-A').click()
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  const hold = async (route: Route) => {
    await released
    await route.fulfill({ status: 422, json: {}, headers: { 'access-control-allow-origin': '*' } })
  }
  await context.route(districts, hold)
  await save.click()
  await expect(page.getByTestId('loading-overlay')).toBeVisible()
  // Going back during the held save must not lose the form: after the 422, checkbox A is still
  // ticked and can be saved again.
  await page.goBack()
  release()
  await expect(page.getByText(en.failed_to_save, { exact: true })).toBeVisible()
  await expect(page.getByTestId('loading-overlay')).toHaveCount(0)
  await context.unroute(districts, hold)
  await expect(page.getByTestId('checkbox-A')).toBeChecked()
  await picture('districts')
  await save.click()
  await expect(section).toContainText('City & South West')
  expect(stored.regions).toEqual(['B', 'E', 'G', 'A'])
})
