import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { useEffect } from 'react'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { useLcv3Store } from '../../store/useLcv3Store'
import { addFromPhone } from './addFromPhone'

type Open = (section: MediaSection) => void

/** Functions that open the modal for adding media. Only set while the gallery is mounted. */
const modals = new WeakMap<Lcv3Store, Open>()

/** Registers the function that opens the modal for adding media. */
export function useAddMediaModal(open: Open): void {
  const store = useLcv3Store()
  useEffect(() => {
    modals.set(store, open)
    return () => void modals.delete(store)
  }, [store, open])
}

/** Returns the handler of a section's add button. For photos, it opens the file picker; otherwise, the modal. */
export function useAddMedia(): (section: MediaSection) => void {
  const store = useLcv3Store()
  return section => {
    if (section === MediaSection.Photo) void addFromPhone(section, store)
    else modals.get(store)?.(section)
  }
}
