import { atom, getDefaultStore, useAtom, useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'
import { listingAtom } from '../flow/draftAtoms'
import { hasShownAutoTaggingModalAtom } from '../flow/routeAtoms'
import { useTexts } from '../texts/useTexts'
import { addingAtom } from './adding/addingAtoms'
import { AutoTaggingModal } from './views/AutoTaggingModal'

const PAUSE = 500
/** Each opening of the flow has a store of its own; this holds for the run of the app. */
const ofRun = { store: getDefaultStore() }

const pressesAtom = atom(0)
/** To be told of every press in the gallery, as it begins. */
export const countPressAtom = atom(null, (_get, set) => set(pressesAtom, presses => presses + 1))

/**
 * Tells agents whose gallery is empty that photos get their names by themselves. Whoever adds some already is left
 * alone, and so is a finger on the screen: what comes up beneath it would swallow the press.
 */
export function AutoTaggingIntroduction() {
  const t = useTexts()
  const [hasBeenShown, setShown] = useAtom(hasShownAutoTaggingModalAtom, ofRun)
  const [isOpen, setOpen] = useState(false)
  const draft = useAtomValue(listingAtom)
  const presses = useAtomValue(pressesAtom)
  const isAdding = useAtomValue(addingAtom) !== null
  const [hasAdded, setAdded] = useState(isAdding)
  if (isAdding && !hasAdded) setAdded(true)
  const isWanted = !hasBeenShown && !hasAdded && !!draft && !draft.mediaListing?.length
  // biome-ignore lint/correctness/useExhaustiveDependencies: each press begins the pause anew
  useEffect(() => {
    if (!isWanted) return
    const timer = setTimeout(() => {
      setShown(true)
      setOpen(true)
    }, PAUSE)
    return () => clearTimeout(timer)
  }, [isWanted, presses, setShown])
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
