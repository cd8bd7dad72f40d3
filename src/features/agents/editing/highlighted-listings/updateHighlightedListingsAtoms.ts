import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { succeededOr } from '@core/results/Result'
import { getAllActiveListingsResultAtom } from './allActiveListingsAtoms'
import { UpdateHighlightedListingsUseCase } from './highlightedListingUseCases'

export const updateHighlightedListingsAtoms = atomsOnRequest(
  (invoke, get, chosen: { listingIds: string[] }, seen: readonly string[]) =>
    invoke(UpdateHighlightedListingsUseCase, chosen, succeededOr(get(getAllActiveListingsResultAtom), []), seen)
)
export const [updateHighlightedListingsActionAtom, updateHighlightedListingsResultAtom] = updateHighlightedListingsAtoms
