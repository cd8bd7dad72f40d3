import type { Sandbox } from '@sandbox/createSandbox'
import { alertFrequencies, watchlistsOf } from '@sandbox/insights/watchlists'
import { openKelvaroApp } from '@sandbox/testing/openKelvaroApp'
import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { cleanupAsync } from '@testing-library/react-native'
import {
  CREATE_WATCHLIST_SCREEN,
  HOME,
  MARKET_WATCH_ALERT_SETTINGS,
  MARKET_WATCH_LIST_SCREEN
} from '../../base/constants/screenNames'

type Opened = Awaited<ReturnType<typeof openKelvaroApp>>

async function begin(sandbox: Sandbox) {
  sandbox.world.agentNamed('agent.sg@example.com').package.code = 'PREMIUM'
  const opened = await openKelvaroApp(sandbox, { done: /create\.known$/ })
  opened.store.filterViewModel.searchCriteria.setPlaces('districts', [{ code: 'D01', description: 'Raffles Place' }])
  return opened
}

const stored = ({ sandbox, agent }: Opened) => ({
  watchlists: [...watchlistsOf(sandbox.world, agent)].map(({ name, districts }) => [name, ...districts]),
  frequency: alertFrequencies(sandbox.world).get(agent.id)
})

testWithFaults<Opened>('watch a district', {
  begin,
  async take({ walk, driver, navigation }) {
    await walk(CREATE_WATCHLIST_SCREEN, () => ({}), Array(3).fill('create-watchlist-primary-button'))
    return driver.waitFor(() => navigation.getCurrentRoute()?.name === HOME)
  },
  stored,
  end: cleanupAsync,
  usually: ['POST /market-watch/v1/watchlists #1: answered with {}']
})

testWithFaults<Opened>('delete a watchlist', {
  begin,
  async take({ walk, driver, navigation, store: { marketWatchService } }) {
    const isGone = () => marketWatchService.watchlists.length === 0
    // The open list loads again when the agent returns to the app.
    if (navigation.canGoBack() && (await marketWatchService.fetchWatchlists()) && isGone()) return true
    await walk(MARKET_WATCH_LIST_SCREEN, () => ({}), ['watchlist-0-delete', 'delete-watchlist-primary-button'])
    return driver.waitFor(isGone)
  },
  stored,
  end: cleanupAsync,
  usually: ['DELETE /market-watch/v1/watchlists/1 #1: refused with 404']
})

testWithFaults<Opened>('get alerts every hour', {
  begin,
  async take({ walk, driver, store: { alertSettings } }) {
    const isHourly = () => alertSettings.frequency === 'hourly'
    if (isHourly()) return true
    await walk(MARKET_WATCH_ALERT_SETTINGS, () => ({}), ['alert-settings-(hourly|locked)'])
    return driver.waitFor(isHourly)
  },
  stored,
  end: cleanupAsync,
  usually: [
    'PUT /market-watch/v1/summary/settings #1: done, but not answered',
    'GET /gravono/v1/readonly/agent/entitlements #1: answered with {}'
  ]
})
