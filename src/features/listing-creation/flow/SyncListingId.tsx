import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { resetCreditTypeAtom, resetUniversalCreditHeadsUpShownInFlowAtom } from './accountAtoms'
import { listingAtom } from './draftAtoms'
import { listingCreationIdAtom } from './routeAtoms'
import { savedListingAtom } from './savedAtoms'
import { openSecondTextsAtom } from './saving/secondTexts'

/** Once the draft has loaded, makes all atoms use it. */
export function SyncListingId() {
  const draft = useAtomValue(listingAtom)
  const [draftId, setDraftId] = useAtom(listingCreationIdAtom)
  const setSavedListing = useSetAtom(savedListingAtom)
  const openSecondTexts = useSetAtom(openSecondTextsAtom)
  const resetCreditType = useSetAtom(resetCreditTypeAtom)
  const resetHeadsUp = useSetAtom(resetUniversalCreditHeadsUpShownInFlowAtom)

  useEffect(() => {
    resetCreditType()
    resetHeadsUp()
  }, [resetCreditType, resetHeadsUp])

  useEffect(() => {
    if (draftId || !draft) return
    setDraftId(draft.id)
    setSavedListing(draft)
    openSecondTexts(draft)
  }, [draft, draftId, setDraftId, setSavedListing, openSecondTexts])

  return null
}
