import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { UpdateHighlightedListingsUseCase } from './highlightedListingUseCases'

export const updateHighlightedListingsAtoms = atomsOnRequest((invoke, _get, chosen: { listingIds: string[] }) =>
  invoke(UpdateHighlightedListingsUseCase, chosen)
)
export const [updateHighlightedListingsActionAtom, updateHighlightedListingsResultAtom] = updateHighlightedListingsAtoms
