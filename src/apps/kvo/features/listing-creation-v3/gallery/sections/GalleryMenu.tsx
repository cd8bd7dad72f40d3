import { MediaMenuBottomSheet } from '@feature/listing-creation/gallery/views/MediaMenuBottomSheet'
import type { MediaMenuAction } from '@feature/listing-creation/gallery/views/types'
import type { BottomSheetHandle } from '@vimble/bottom-sheet/createBottomSheet'
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'

type Actions = readonly MediaMenuAction[]

const menuContext = createContext<(actions: Actions) => void>(() => {})

/** Returns the function that opens the gallery's menu with the actions for a media item. */
export const useGalleryMenu = () => useContext(menuContext)

/** Provides one menu for all sections of the gallery. */
export function GalleryMenu({ children }: { children: ReactNode }) {
  const { formatMessage } = useLocalize()
  const sheet = useRef<BottomSheetHandle>(null)
  const [actions, open] = useState<Actions>([])
  useEffect(() => {
    if (actions.length > 0) sheet.current?.open()
  }, [actions])
  return (
    <menuContext.Provider value={open}>
      {children}
      <MediaMenuBottomSheet bottomSheetRef={sheet} title={formatMessage({ id: 'media_item.menu' })} actions={actions} />
    </menuContext.Provider>
  )
}
