import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { resetCreditTypeAtom, resetUniversalCreditHeadsUpShownInFlowAtom } from './accountAtoms'
import { listingAtom } from './draftAtoms'
import { listingCreationIdAtom } from './routeAtoms'
import { savedListingAtom } from './savedAtoms'

/** From here on every atom addresses the draft that has loaded. */
export function SyncListingId() {
  const draft = useAtomValue(listingAtom)
  const [draftId, setDraftId] = useAtom(listingCreationIdAtom)
  const setSavedListing = useSetAtom(savedListingAtom)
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
  }, [draft, draftId, setDraftId, setSavedListing])

  return null
}
