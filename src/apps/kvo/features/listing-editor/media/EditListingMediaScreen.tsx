import { bestEffort } from '@core/network/bestEffort'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { NOOP } from '../../../base/constants/common'
import { EDIT_LISTING_SUMMARY } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { MediaModalProvider } from '../../../kit/media-menu/MediaModalProvider'
import { useStore } from '../../../stores/StoreProvider'
import { Form } from '../form/Form'
import { Screen } from '../model/Screen'
import { useSaveListing } from '../stack/useSaveListing'
import { useSaveWithCopy } from '../stack/useSaveWithCopy'
import { MediaScrollProvider } from './MediaScrollProvider'

export const EditListingMediaScreen = observer(function EditListingMediaScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const { save } = useSaveListing()
  const { choose, saveEverywhere } = useSaveWithCopy()
  useFocusEffect(useCallback(() => editor.moveToScreen(Screen.Media), [editor]))

  const saveAndMoveOn = async (chosen: typeof save) => {
    const { session } = editor
    await bestEffort(editor.mediaDetailScreen.fetchModerationStatus.flush())
    await chosen(NOOP, true)
    // Don't use `navigate`: it would close a page that a link has opened above the editor meanwhile.
    if (!session.isClosed) await editor.moveToNextScreen(() => navigation.push(EDIT_LISTING_SUMMARY))
  }
  // Ignore errors, because the save shows its own error message.
  const leave = (chosen = save) => void editor.withLoader(saveAndMoveOn(chosen)).catch(NOOP)
  const next = () => (editor.hasUnsavedData ? void choose(leave) : leave())
  return (
    <MediaModalProvider>
      <MediaScrollProvider>
        <Form
          screen={Screen.Media}
          withFooter
          leftButtonTitle={formatMessage({ id: 'edit_listings.media_save_draft' })}
          leftButtonOnPress={saveEverywhere}
          rightButtonTitle={formatMessage({ id: 'edit_listings.media_next' })}
          rightButtonOnPress={next}
        />
      </MediaScrollProvider>
    </MediaModalProvider>
  )
})
