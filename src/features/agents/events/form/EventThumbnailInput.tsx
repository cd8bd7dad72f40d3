import { EventFormats } from '@core/agent-profile/EventFormats'
import { photoLibrary } from '@platform/photoLibrary'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { cropCompleteCallbackAtom } from '../../crop/cropCompleteCallbackAtom'
import { EditButton } from '../../frame/EditButton'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { keepPickedFile, pickedFileExtension } from '../../parts/pickedFiles'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { DefaultEvent } from '../DefaultEvent'
import { eventFormatAtom, eventListingAtom, eventThumbnailAtom } from './eventFormAtoms'

const extensions = ['jpg', 'jpeg', 'png']
/** In bytes. */
const largestFile = 10 * 1024 * 1024

/** The event's picture: the agent's own, or else that of the listing. */
export function EventThumbnailInput() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { showError } = useToast()
  const navigation = useAgentsNavigation()
  const setOnCropped = useSetAtom(cropCompleteCallbackAtom)
  const [thumbnail, setThumbnail] = useAtom(eventThumbnailAtom)
  const listing = useAtomValue(eventListingAtom)
  const isOpenHouse = useAtomValue(eventFormatAtom) === EventFormats.OpenHouse
  const picture = thumbnail?.mediaUrl ?? (isOpenHouse ? listing?.media?.cover.V550 : undefined)
  const title = t('create_event_thumbnail_title')

  const pick = async () => {
    const { media } = await photoLibrary.pick().catch(() => ({ media: [] }))
    const [file] = media
    if (!file) return
    const { uri, fileName, fileSize, mimeType } = file
    keepPickedFile(uri, { name: fileName, type: mimeType, size: fileSize })
    const problem = !extensions.includes(pickedFileExtension(uri))
      ? 'upload_photo_file_type_error'
      : !fileSize || fileSize > largestFile
        ? 'upload_photo_file_size_error'
        : undefined
    if (problem) {
      showError({ title: t('upload_photo_error'), message: t(problem) })
      return
    }
    setOnCropped(cropped => {
      setThumbnail({ mediaUrl: cropped.uri, mimeType: 'image/jpeg' })
      navigation.goBack()
    })
    navigation.navigate(Screen.CropImage, { imageUri: uri })
  }
  return (
    <View>
      <Text typography="label/s" style={{ marginBottom: spacing('x3') }}>
        {title}
      </Text>
      <View>
        <Surface.Pressable
          accessible={false}
          aria-label={title}
          tabIndex={-1}
          testID="event-thumbnail"
          borderRadius="medium"
          style={styles.picture}
          onPress={pick}
        >
          {picture ? (
            <VimbleImage src={picture} alt={title} aspectRatio="16:9" objectFit="cover" />
          ) : (
            <DefaultEvent style={StyleSheet.absoluteFill} />
          )}
        </Surface.Pressable>
        <EditButton label={title} onPress={pick} style={[styles.edit, { top: spacing('x2'), right: spacing('x2') }]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden' },
  edit: { position: 'absolute' }
})
