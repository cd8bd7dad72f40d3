import { World } from '@sandbox/data/World'
import { codeLists, flowRules } from '@sandbox/listings/flowTables'
import type { FeatureFlags } from '../../../../base/constants/features'
import type { AccountRule } from '../../../../stores/auth/accounts'
import { ListingActions } from '../../store/actions'
import { createLcv3Store, type Surroundings } from '../../store/Lcv3Store'
import type { ListingData, Partly } from '../../store/ListingData'

const world = new World(Date.UTC(2026, 2, 2), 'http://localhost:4010')
const districts = world.places
  .where(({ country, level }) => country === 'sg' && level === 'district')
  .map(({ id, name }) => ({ code: id, description: name.en }))
const referenceData = { ...codeLists(world, 'sg'), districts }
const validationsData = flowRules(world, 'sg')

interface Agent {
  accountRule?: AccountRule
  features?: FeatureFlags
  locale?: 'en' | 'th'
}

/** Creates the flow's store for this listing, with Singapore's reference data and rules. */
export function openVisit(
  listing: Partly<ListingData> = {},
  { accountRule, features = {}, locale = 'en' }: Agent = {}
) {
  const surroundings = { referenceData, validationsData, profile: { webUser: { accountRule } } }
  const store = createLcv3Store(() => ({ ...surroundings, globals: { locale, features } }) as unknown as Surroundings)
  store.listingDispatch({ type: ListingActions.UpdateListingData, payload: listing, isAutomatic: true })
  return store
}
