import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { resetCreditTypeAtom, resetUniversalCreditHeadsUpShownInFlowAtom } from './accountAtoms'
import { listingAtom } from './draftAtoms'
import { listingCreationIdAtom } from './routeAtoms'
import { savedListingAtom } from './savedAtoms'
import { initSecondaryTextsAtom } from './saving/secondaryTexts'

/** Once the draft has loaded, makes all atoms use it. */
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
