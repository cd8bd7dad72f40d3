import { getDefaultStore, useAtom, useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'
import { listingAtom } from '../flow/draftAtoms'
import { hasShownAutoTaggingModalAtom } from '../flow/routeAtoms'
import { useTexts } from '../texts/useTexts'
import { AutoTaggingModal } from './views/AutoTaggingModal'

const PAUSE = 500
/** Each opening of the flow has a store of its own; this holds for the run of the app. */
const ofRun = { store: getDefaultStore() }

/** Tells agents whose gallery is empty that photos get their names by themselves. */
export function AutoTaggingIntroduction() {
  const t = useTexts()
  const [hasBeenShown, setShown] = useAtom(hasShownAutoTaggingModalAtom, ofRun)
  const [isOpen, setOpen] = useState(false)
  const draft = useAtomValue(listingAtom)
  const isWanted = !hasBeenShown && !!draft && !draft.mediaListing?.length
  useEffect(() => {
    if (!isWanted) return
    const timer = setTimeout(() => {
      setShown(true)
      setOpen(true)
    }, PAUSE)
    return () => clearTimeout(timer)
  }, [isWanted, setShown])
  return (
    <AutoTaggingModal
      id="auto-tagging"
      shouldShow={isOpen}
      onClose={() => setOpen(false)}
      texts={{
        heading: t('auto_tagging_modal_heading'),
        description: t('auto_tagging_modal_description'),
        close: t('auto_tagging_modal_cta')
      }}
    />
  )
}
