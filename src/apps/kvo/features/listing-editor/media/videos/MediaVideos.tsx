import { useNavigation } from '@react-navigation/native'
import { Draggable } from '@vimble/drag/Draggable'
import { DragToRerrange } from '@vimble/drag/DragToRerrange'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { EMBED_VIDEO } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useMediaScreenModal } from '../../../../base/contexts/useMediaScreenModal'
import { useMediaScreenScroll } from '../../../../base/contexts/useMediaScreenScroll'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import { AddButton } from '../../../../kit/AddButton'
import { MediaLayout } from '../../../../kit/layout/MediaLayout'
import { ListingVideo } from '../../../../kit/listing/ListingVideo'
import { useMoveTexts } from '../../../../kit/listing/useMoveTexts'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { FieldProps } from '../../form/FieldProps'
import { FieldTags } from '../../rules/kinds'
import { getCurrentlyUploaded, isStored } from '../displayedMedia'
import { mediaKinds } from '../mediaKinds'
import { useDeleteMedia } from '../useDeleteMedia'
import { useDisplayedMedia } from '../useDisplayedMedia'
import { useMediaPicker } from '../useMediaPicker'
import { videoKinds } from './videoKinds'

/** The media step's section for videos or virtual tours. */
export const MediaVideos = observer(function MediaVideos({ field }: FieldProps) {
  const {
    mediaClass,
    id,
    name,
    addId,
    subtitle,
    add: addTitle,
    embedRow,
    embedTitle
  } = videoKinds[field.name === FieldTags.Videos ? 'videos' : 'tours']
  const { mediaType } = mediaKinds[mediaClass]
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  const { editListingMedia: themeStyles } = useTheme()
  const menu = useMediaScreenModal()
  const scroll = useMediaScreenScroll()
  const { displayedData, swap } = useDisplayedMedia(mediaClass)
  const moveTexts = useMoveTexts(name)
  const remove = useDeleteMedia(mediaClass)
  const { pick } = useMediaPicker(mediaClass, getCurrentlyUploaded(displayedData))

  const add = () => {
    menu.close()
    return pick()
  }
  const embed = () => {
    menu.close()
    navigation.navigate(EMBED_VIDEO, { mediaClass, mediaType, headerTitle: formatMessage({ id: embedTitle }) })
  }
  const showAddOptions = () =>
    menu.show([
      { title: formatMessage({ id: 'edit_listings.modal_upload_video' }), onPress: add },
      { title: formatMessage({ id: embedRow }), withArrow: true, onPress: embed }
    ])

  return (
    <MediaLayout title={field.label ?? ''}>
      <Text type={Text.types.Caption} style={themeStyles.description}>
        {formatMessage({ id: subtitle })}
      </Text>
      <DragToRerrange
        {...scroll}
        disabled={displayedData.length < 2}
        containerStyle={styles.list}
        isExchange
        onSwap={swap}
        moveTexts={moveTexts}
        renderExtraItems={() => (
          <AddButton id={addId} title={formatMessage({ id: addTitle })} isMediaVideo onPress={showAddOptions} />
        )}
      >
        {displayedData.map(item => (
          <Draggable key={item.id} disabled={!isStored(item)}>
            {(_, gesture) => (
              <ListingVideo
                id={id}
                data={isStored(item) ? item : {}}
                waitFor={gesture}
                onDeletePress={() => isStored(item) && remove(item)}
              />
            )}
          </Draggable>
        ))}
      </DragToRerrange>
    </MediaLayout>
  )
})

const styles = StyleSheet.create({ list: { rowGap: 12 } })
