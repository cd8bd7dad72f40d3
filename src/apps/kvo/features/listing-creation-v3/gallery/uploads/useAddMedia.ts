import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { useEffect } from 'react'
import type { Lcv3Store } from '../../store/Lcv3Store'
import { useLcv3Store } from '../../store/useLcv3Store'
import { addFromPhone } from './addFromPhone'

type Open = (section: MediaSection) => void

/** Opens the modal with the ways to add media, while the gallery is mounted. */
const modals = new WeakMap<Lcv3Store, Open>()

/** Sets what the add buttons of all sections open. */
export function useAddMediaModal(open: Open): void {
  const store = useLcv3Store()
  useEffect(() => {
    modals.set(store, open)
    return () => void modals.delete(store)
  }, [store, open])
}

/** Handles the add button of a section. Photos open the picker at once, other sections show the ways to add media. */
export function useAddMedia(): (section: MediaSection) => void {
  const store = useLcv3Store()
  return section => {
    if (section === MediaSection.Photo) void addFromPhone(section, store)
    else modals.get(store)?.(section)
  }
}
