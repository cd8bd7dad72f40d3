import { createActionAtoms } from '@core/results/createActionAtoms'
import { succeededOr } from '@core/results/Result'
import { getAllActiveListingsResultAtom } from './allActiveListingsAtoms'
import { UpdateHighlightedListingsUseCase } from './highlightedListingUseCases'

export const updateHighlightedListingsAtoms = createActionAtoms(
  (invoke, get, chosen: { listingIds: string[] }, seen: readonly string[]) =>
    invoke(UpdateHighlightedListingsUseCase, chosen, succeededOr(get(getAllActiveListingsResultAtom), []), seen)
)
export const [updateHighlightedListingsActionAtom, updateHighlightedListingsResultAtom] = updateHighlightedListingsAtoms
