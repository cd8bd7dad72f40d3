import { useFocusEffect, useNavigation } from '@react-navigation/native'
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
import { MediaScrollProvider } from './MediaScrollProvider'

export function EditListingMediaScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const { save } = useSaveListing()
  useFocusEffect(useCallback(() => editor.moveToScreen(Screen.Media), [editor]))

  const goOn = async () => {
    const { opening } = editor
    await editor.mediaDetailScreen.fetchModerationStatus.flush()
    await save(NOOP, true)
    if (!opening.isOver) await editor.moveToNextScreen(() => navigation.navigate(EDIT_LISTING_SUMMARY))
  }
  return (
    <MediaModalProvider>
      <MediaScrollProvider>
        <Form
          screen={Screen.Media}
          withFooter
          leftButtonTitle={formatMessage({ id: 'edit_listings.media_save_draft' })}
          leftButtonOnPress={() => void save().catch(NOOP)}
          rightButtonTitle={formatMessage({ id: 'edit_listings.media_next' })}
          // What has failed is said by the save.
          rightButtonOnPress={() => void editor.cover(goOn()).catch(NOOP)}
        />
      </MediaScrollProvider>
    </MediaModalProvider>
  )
}
