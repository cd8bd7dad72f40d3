import { allowReports } from '@sandbox/testing/allowReports'
import type { freshSandbox } from '@sandbox/testing/freshSandbox'
import { renderInSembrio } from '@sandbox/testing/renderInSembrio'
import { act, waitFor } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Text } from 'react-native'
import { addTexts } from '../../../base/texts/translate'
import type { UserRecord } from '../../../base/user/UserRecord'
import type { FeatureFlags } from '../../../stores/flags/useFeatureToggle'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { useOpenListingCreation } from '../../../stores/listing-creation/useOpenListingCreation'
import { useListingEditor } from '../../../stores/listing-editor/useListingEditor'
import { useOpenListingEditor } from '../../../stores/listing-editor/useOpenListingEditor'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import type { AppData } from '../../../stores/studio/useStudio'
import { fetchStepListing } from '../listing/fetchStepListing'
import { stepQueryVariables } from '../listing/LISTING_QUERY'
import { texts } from '../texts'

const Listings = () => <Text>the listings</Text>

/** For tests: the state that the editors share. */
export const useStates = () => ({
  creation: useListingsCreation(),
  editor: useListingEditor(),
  management: useListingsManagement(),
  openNewer: useOpenListingCreation(),
  openOlder: useOpenListingEditor()
})

interface Options {
  sandbox: ReturnType<typeof freshSandbox>
  /** Screens by route name. */
  screens: Record<string, ComponentType>
  appData?: Partial<AppData>
  /** Null if the flags couldn't be loaded. */
  flags?: FeatureFlags | null
  user?: Partial<UserRecord>
}

/** For tests: renders the editors on top of the listings screen, signed in as an agent of the sandbox. */
export async function renderEditors({ sandbox, screens, appData, flags, user }: Options) {
  allowReports()
  addTexts(texts)
  const { agent, client, container, states } = await renderInSembrio(sandbox(), {
    screens: { Listings, ...screens },
    useStates,
    flags: flags === null ? undefined : { newListingCreation: true, ...flags },
    appData,
    user
  })
  return {
    agent,
    states,
    container,
    /** Returns the names of all routes that are open above the listings screen. */
    openRoutes: () =>
      container
        .getRootState()!
        .routes.slice(1)
        .map(({ name }) => name),
    listings: () => sandbox().world.listingsOf(agent.id),
    /** Loads the part of a listing that one step shows. */
    read: async (id: string, step: number) => (await fetchStepListing(client, id, stepQueryVariables(step)))!,
    pressBack: () => act(async () => container.goBack()),
    waitForRoute: (name: string) => waitFor(() => expect(container.getCurrentRoute()?.name).toBe(name))
  }
}
