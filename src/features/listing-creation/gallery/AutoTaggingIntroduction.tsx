import { atom, getDefaultStore, useAtom, useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'
import { listingAtom } from '../flow/draftAtoms'
import { hasShownAutoTaggingModalAtom } from '../flow/routeAtoms'
import { useTexts } from '../texts/useTexts'
import { addingAtom } from './adding/addingAtoms'
import { AutoTaggingModal } from './views/AutoTaggingModal'

const PRESS_PAUSE = 500
/** The app's default atom store. The editor has a store of its own, which only lasts for one visit. */
const appStore = { store: getDefaultStore() }

const pressesAtom = atom(0)
/** Counts a press in the gallery, so that the introduction waits for a pause. Call this when the press begins. */
export const countPressAtom = atom(null, (_get, set) => set(pressesAtom, presses => presses + 1))

/**
 * Explains automatic captions to agents with an empty gallery, but not to those who are already adding photos. Waits
 * for a pause between presses, because a modal that opens under the finger would swallow the press.
 */
export function AutoTaggingIntroduction() {
  const t = useTexts()
  const [hasBeenShown, setShown] = useAtom(hasShownAutoTaggingModalAtom, appStore)
  const [isOpen, setOpen] = useState(false)
  const draft = useAtomValue(listingAtom)
  const presses = useAtomValue(pressesAtom)
  const isAdding = useAtomValue(addingAtom) !== null
  const [hasAdded, setAdded] = useState(isAdding)
  if (isAdding && !hasAdded) setAdded(true)
  const shouldExplain = !hasBeenShown && !hasAdded && !!draft && !draft.mediaListing?.length
  // biome-ignore lint/correctness/useExhaustiveDependencies: each press restarts the pause
  useEffect(() => {
    if (!shouldExplain) return
    const timer = setTimeout(() => {
      setShown(true)
      setOpen(true)
    }, PRESS_PAUSE)
    return () => clearTimeout(timer)
  }, [shouldExplain, presses, setShown])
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
