import type { BottomSheetHandle } from '@vimble/bottom-sheet/createBottomSheet'
import { useAtom } from 'jotai'
import { useEffect, useRef } from 'react'
import { useTexts } from '../../texts/useTexts'
import { MediaMenuBottomSheet } from '../views/MediaMenuBottomSheet'
import { menuActionsAtom } from './menuAtom'

/** Menu of a media item. Opens when a section sets `menuActionsAtom`. */
export function GalleryMenu() {
  const t = useTexts()
  const sheet = useRef<BottomSheetHandle>(null)
  const [actions, open] = useAtom(menuActionsAtom)
  useEffect(() => {
    if (actions.length > 0) sheet.current?.open()
  }, [actions])
  // Clear the actions on unmount. Otherwise, the menu would open again when the agent returns to the gallery.
  useEffect(() => () => open([]), [open])
  return <MediaMenuBottomSheet bottomSheetRef={sheet} title={t('media_item_menu_title')} actions={actions} />
}
