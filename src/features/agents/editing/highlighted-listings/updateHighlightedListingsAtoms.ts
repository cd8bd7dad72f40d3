import { createActionAtoms } from '@core/results/createActionAtoms'
import { succeededOr } from '@core/results/Result'
import { getAllActiveListingsResultAtom } from './allActiveListingsAtoms'
import { UpdateHighlightedListingsUseCase } from './highlightedListingUseCases'

export const updateHighlightedListingsAtoms = createActionAtoms(
  (invoke, get, selection: { listingIds: string[] }, original: readonly string[]) =>
    invoke(UpdateHighlightedListingsUseCase, selection, succeededOr(get(getAllActiveListingsResultAtom), []), original)
)
export const [updateHighlightedListingsActionAtom, updateHighlightedListingsResultAtom] = updateHighlightedListingsAtoms
