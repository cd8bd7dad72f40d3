import type { Sandbox } from '@sandbox/createSandbox'
import type { Act } from '@sandbox/testing/disturbed'
import { chooseListing, kelvaroDesk, ofListings } from '@sandbox/testing/kelvaroDesk'
import { type ListingActions, useListingActions } from '../actions/useListingActions'

const done = /listings\.(deactivated|deleted|marked_sold|activated|reactivated)|repost_successfully/

const begin = (status?: 'DRAFT' | 'EXP') => async (sandbox: Sandbox) => {
  const desk = await kelvaroDesk(sandbox, { useTools: useListingActions, done })
  return { ...desk, ...(await chooseListing(desk, { status })) }
}
type World = Awaited<ReturnType<ReturnType<typeof begin>>>

/** An agent presses this for one of their listings, which is live unless it has another status here. */
export const act = (
  press: (actions: ListingActions) => unknown,
  usually: Act<World>['usually'],
  status?: 'DRAFT' | 'EXP'
): Act<World> => ({
  begin: begin(status),
  take({ tools, listing, hands, store }) {
    press(tools.current({ listing: listing() }))
    // In Singapore, no message tells that a listing is live, but a window.
    return hands.until(() => store.appState.showNotificationAlert)
  },
  ...ofListings,
  usually
})
