import type { Sandbox } from '@sandbox/createSandbox'
import { chooseListing, listingResults, openKelvaroApp } from '@sandbox/testing/openKelvaroApp'
import type { FaultScenario } from '@sandbox/testing/testWithFaults'
import { type ListingActions, useListingActions } from '../actions/useListingActions'

const done = /listings\.(deactivated|deleted|marked_sold|activated|reactivated)|repost_successfully/

const begin = (status?: 'DRAFT' | 'EXP') => async (sandbox: Sandbox) => {
  const app = await openKelvaroApp(sandbox, { useTools: useListingActions, done })
  return { ...app, ...(await chooseListing(app, { status })) }
}
type World = Awaited<ReturnType<ReturnType<typeof begin>>>

/** Simulates an agent who runs an action for a listing, which is live unless `status` is set. */
export const scenario = (
  press: (actions: ListingActions) => unknown,
  usually: FaultScenario<World>['usually'],
  status?: 'DRAFT' | 'EXP'
): FaultScenario<World> => ({
  begin: begin(status),
  take({ tools, listing, driver, store }) {
    press(tools.current({ listing: listing() }))
    // In Singapore, an alert instead of a snackbar confirms that the listing is live.
    return driver.waitFor(() => store.appState.showNotificationAlert)
  },
  ...listingResults,
  usually
})
