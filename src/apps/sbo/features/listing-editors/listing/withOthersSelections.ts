import type { ApolloClient } from '@apollo/client'
import { bestEffort } from '@core/network/bestEffort'
import { mergeSelection } from '@core/network/mergeSelection'
import { codesOf } from '../details/detailsData'
import { LISTING_QUERY } from './LISTING_QUERY'
import type { ListingInput, UpdateListingInput } from './ListingInput'

const names = ['unitFeatureCodes', 'buildingFacilityCodes'] as const

/**
 * Merges a save of the property details with the features and facilities that others have selected since the listing was
 * loaded, because the save replaces whole lists. `unconfirmed` contains the agent's earlier saves whose responses were
 * lost.
 */
export async function withOthersSelections(
  client: ApolloClient,
  input: UpdateListingInput,
  loadedInput: ListingInput,
  unconfirmed: readonly ListingInput[]
): Promise<UpdateListingInput> {
  const changed = names.filter(name => input[name])
  // In the location step, the facilities are those of the building that the agent has chosen.
  if (changed.length === 0 || input.location) return input
  // Don't skip this request for new drafts: the agent may have continued them on the marketplace's website.
  const variables = { id: input.id, isStep2: true } as const
  const response = await bestEffort(client.query({ query: LISTING_QUERY, variables, fetchPolicy: 'no-cache' }))
  const { unitFeatures, buildingFacilities } = response?.data?.listing ?? {}
  // If the response lacks a list, send the agent's own list unchanged.
  const newest: ListingInput = {
    unitFeatureCodes: unitFeatures ? codesOf(unitFeatures) : input.unitFeatureCodes,
    buildingFacilityCodes: buildingFacilities ? codesOf(buildingFacilities) : input.buildingFacilityCodes
  }
  const saves = unconfirmed.map(sent => ({ read: loadedInput, typed: { ...loadedInput, ...sent } }))
  const merge = (name: (typeof names)[number]) =>
    mergeSelection((each: ListingInput) => each[name] ?? undefined, input, loadedInput, input, newest, saves)
  return { ...input, ...Object.fromEntries(changed.map(name => [name, merge(name)])) }
}
