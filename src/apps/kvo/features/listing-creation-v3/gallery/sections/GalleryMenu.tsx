import { MediaMenuBottomSheet } from '@feature/listing-creation/gallery/views/MediaMenuBottomSheet'
import type { MediaMenuAction } from '@feature/listing-creation/gallery/views/types'
import type { BottomSheetHandle } from '@vimble/bottom-sheet/createBottomSheet'
import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { useLocalize } from '../../../../base/contexts/useLocalize'

type Actions = readonly MediaMenuAction[]

const menuContext = createContext<(actions: Actions) => void>(() => {})

/** Opens the menu with what can be done with one medium. */
export const useGalleryMenu = () => useContext(menuContext)

/** Holds the menu that the sections within share. */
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
