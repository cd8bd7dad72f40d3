import { translate } from '@sbo/base/texts/translate'
import { cleanupAsync, screen } from '@testing-library/react-native'
import { Alert } from 'react-native'
import type { Sandbox } from '../createSandbox'
import type { Listing } from '../data/types'
import { usesOf } from '../listings/credits'
import { isDegraded, isPermitted, lacksDetails, permissions } from '../sembrio/listingDetails'
import { AgentDriver, named } from './AgentDriver'
import { allowReports } from './allowReports'
import { renderInSembrio } from './renderInSembrio'

const unknown = /We can’t confirm yet|We couldn’t confirm/i
const done = /^Your earlier request went through|^The tier will no longer renew/

const outcomeOf = (message: string) => (done.test(message) ? true : unknown.test(message) ? undefined : false)

const isPlain = (listing: Listing) =>
  !isDegraded(listing) && !lacksDetails(listing) && permissions.every(name => isPermitted(listing, name))

/**
 * Keeps `count` matching listings of the agent, and removes all others. The remaining listings have different names,
 * and the agent can use every action on them.
 */
export function keepListings(sandbox: Sandbox, count: number, isWanted: (listing: Listing) => boolean) {
  const { world } = sandbox
  const own = world.listingsOf(world.agentNamed('agent.sembrio@example.com').id)
  const byProject = new Map(own.filter(each => isPlain(each) && isWanted(each)).map(each => [each.projectId, each.id]))
  const kept = [...byProject.values()].slice(0, count)
  for (const { id } of own) if (!kept.includes(id)) world.listings.remove(id)
}

/** Renders screens of Sembrio for `testWithFaults`, with an agent who confirms every dialog. */
export async function openSembrioApp<T>(sandbox: Sandbox, options: Parameters<typeof renderInSembrio<T>>[1]) {
  await cleanupAsync()
  const driver = new AgentDriver(outcomeOf, () => named(translate('try_again')))
  allowReports()
  jest.spyOn(Alert, 'alert').mockImplementation((_title, message = '', buttons = []) => {
    if (buttons.length < 2) driver.receive(message)
    const confirmButton = buttons.findLast(({ style }) => style !== 'cancel') ?? buttons[0]
    setTimeout(() => confirmButton?.onPress?.(), 1000)
  })
  const rendered = await renderInSembrio(sandbox, options)
  const { agent } = rendered
  const usesBefore = usesOf(sandbox.world, agent).length
  const paid = () =>
    usesOf(sandbox.world, agent)
      .slice(0, usesOf(sandbox.world, agent).length - usesBefore)
      .map(({ activity, amount, listingId }) => `${activity} ${listingId}: ${amount}`)
  /** Returns what was paid, and the status and tier of each listing. */
  const stored = () => ({
    paid: paid().sort(),
    listings: sandbox.world
      .listingsOf(agent.id)
      .map(({ id, status, products, otherBrand }) =>
        [id, status, ...products.map(({ code, isAuto }) => `${code} ${isAuto}`), otherBrand?.status].join()
      )
  })
  const headings = () => screen.queryAllByRole('heading').map(({ props }) => props.children)
  return { ...rendered, sandbox, driver, paid, stored, headings }
}
