import { EventFormats } from '@core/agent-profile/EventFormats'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { useImagePicker } from '../../cover/useImagePicker'
import { cropCompleteCallbackAtom } from '../../crop/cropCompleteCallbackAtom'
import { EditButton } from '../../frame/EditButton'
import { useToast } from '../../frame/useToast'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { pickedFile } from '../../parts/pickedFiles'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { DefaultEvent } from '../DefaultEvent'
import { eventFormatAtom, eventListingAtom, eventThumbnailAtom } from './eventFormAtoms'

/** Field for the event's image. An open house without a picked photo shows the image of the listing. */
export function EventThumbnailInput() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { showError } = useToast()
  const navigation = useAgentsNavigation()
  const setOnCropped = useSetAtom(cropCompleteCallbackAtom)
  const [thumbnail, setThumbnail] = useAtom(eventThumbnailAtom)
  const listing = useAtomValue(eventListingAtom)
  const isOpenHouse = useAtomValue(eventFormatAtom) === EventFormats.OpenHouse
  const imageUrl = thumbnail?.mediaUrl ?? (isOpenHouse ? listing?.media?.cover?.V550 : undefined)
  const title = t('create_event_thumbnail_title')

  const { pickImage } = useImagePicker({
    onImageSelected: ({ uri }) => {
      setOnCropped(cropped => {
        setThumbnail({ mediaUrl: cropped.uri, mimeType: pickedFile(cropped.uri).type ?? 'image/jpeg' })
        navigation.goBack()
      })
      navigation.navigate(Screen.CropImage, { imageUri: uri })
    },
    onError: key => showError({ title: t('upload_photo_error'), message: t(key) })
  })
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
          style={styles.imageUrl}
          onPress={pickImage}
        >
          {imageUrl ? (
            <VimbleImage src={imageUrl} alt={title} aspectRatio="16:9" objectFit="cover" />
          ) : (
            <DefaultEvent style={StyleSheet.absoluteFill} />
          )}
        </Surface.Pressable>
        <EditButton
          label={title}
          onPress={pickImage}
          style={[styles.edit, { top: spacing('x2'), right: spacing('x2') }]}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  imageUrl: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden' },
  edit: { position: 'absolute' }
})
