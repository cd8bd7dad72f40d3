import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { useEffect } from 'react'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { useLcv3Store } from '../../store/useLcv3Store'
import { addFromPhone } from './addFromPhone'

type Open = (section: MediaSection) => void

/** What shows the ways to add media, while the gallery is open. */
const modals = new WeakMap<Lcv3Store, Open>()

/** Has the buttons of all sections open this. */
export function useWaysToAdd(open: Open): void {
  const store = useLcv3Store()
  useEffect(() => {
    modals.set(store, open)
    return () => void modals.delete(store)
  }, [store, open])
}

/** What the button of a section does: photos are picked at once, the others are offered their ways in. */
export function useAddMedia(): (section: MediaSection) => void {
  const store = useLcv3Store()
  return section => {
    if (section === MediaSection.Photo) void addFromPhone(section, store)
    else modals.get(store)?.(section)
  }
}
