import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { resetCreditTypeAtom, resetUniversalCreditHeadsUpShownInFlowAtom } from './accountAtoms'
import { listingAtom } from './draftAtoms'
import { listingCreationIdAtom } from './routeAtoms'
import { savedListingAtom } from './savedAtoms'
import { initSecondaryTextsAtom } from './saving/secondaryTexts'

/** Sets the draft's ID for all atoms once the draft has loaded. */
export function SyncListingId() {
  const draft = useAtomValue(listingAtom)
  const [draftId, setDraftId] = useAtom(listingCreationIdAtom)
  const setSavedListing = useSetAtom(savedListingAtom)
  const initSecondaryTexts = useSetAtom(initSecondaryTextsAtom)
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
    initSecondaryTexts(draft)
  }, [draft, draftId, setDraftId, setSavedListing, initSecondaryTexts])

  return null
}
