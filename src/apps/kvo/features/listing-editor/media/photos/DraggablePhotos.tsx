import { Draggable } from '@vimble/drag/Draggable'
import { DragToRerrange } from '@vimble/drag/DragToRerrange'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { MediaClass } from '../../../../base/constants/media'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { useMediaScreenScroll } from '../../../../base/contexts/useMediaScreenScroll'
import { AddButton } from '../../../../kit/AddButton'
import { useMoveTexts } from '../../../../kit/listing/useMoveTexts'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { useStore } from '../../../../stores/StoreProvider'
import { getCurrentlyUploaded, isStored } from '../displayedMedia'
import { mediaKinds } from '../mediaKinds'
import { useDeleteMedia } from '../useDeleteMedia'
import { useDisplayedMedia } from '../useDisplayedMedia'
import { getBlacklistPositions } from './getBlacklistPositions'
import { PhotoTile } from './PhotoTile'
import { QualityGuideLink } from './QualityGuideLink'
import { useAddPhotos } from './useAddPhotos'
import { useReviewRequest } from './useReviewRequest'

/** The listing's own photos or floor plans, which the agent can reorder by dragging. */
export const DraggablePhotos = observer(function DraggablePhotos({ isImagesView }: { isImagesView: boolean }) {
  const mediaClass = isImagesView ? MediaClass.UploadedPhoto : MediaClass.UploadedFloorPlan
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const { editListingMedia: themeStyles } = useTheme()
  const scroll = useMediaScreenScroll()
  const { displayedData, swap } = useDisplayedMedia(mediaClass)
  const moveTexts = useMoveTexts(isImagesView ? 'photo' : 'floor_plan')
  const remove = useDeleteMedia(mediaClass, isImagesView)
  const reviewRequest = useReviewRequest(mediaClass)

  const { limit } = mediaKinds[mediaClass]
  const count = getCurrentlyUploaded(
    displayedData,
    editor.pick(({ media }) => media?.property)
  )
  const add = useAddPhotos(mediaClass, count)
  const id = isImagesView ? 'photo' : 'floor-plan'
  return (
    <>
      <Text type={Text.types.Caption} style={themeStyles.description}>
        {formatMessage(
          { id: isImagesView ? 'edit_listings.photos_subtitle' : 'edit_listings.floor_plans_subtitle' },
          { count, limit }
        )}
      </Text>
      {isImagesView && <QualityGuideLink />}
      <AddButton
        id={`add-${id}s-cta`}
        title={formatMessage({ id: isImagesView ? 'edit_listings.add_photos' : 'edit_listings.add_floor_plans' })}
        onPress={add}
      />
      <DragToRerrange
        {...scroll}
        disabled={displayedData.filter(isStored).length < 2}
        containerStyle={styles.grid}
        blacklistPositions={isImagesView ? getBlacklistPositions(displayedData) : undefined}
        isExchange
        onSwap={swap}
        moveTexts={moveTexts}
      >
        {displayedData.map((item, index) => (
          <Draggable
            key={item.id}
            caption={isStored(item) ? item.caption : undefined}
            disabled={!isStored(item)}
            containerStyle={isImagesView && index === 0 ? styles.cover : styles.photo}
          >
            {(_, gesture) => (
              <PhotoTile
                id={id}
                item={item}
                isCover={isImagesView && index === 0}
                isWhole={!isImagesView}
                waitFor={gesture}
                onReviewPress={reviewRequest}
                onDeletePress={remove}
              />
            )}
          </Draggable>
        ))}
      </DragToRerrange>
    </>
  )
})

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, marginTop: 8 },
  cover: { width: '100%', aspectRatio: 1.6, padding: 4 },
  photo: { width: '33.33%', aspectRatio: 1, padding: 4 }
})
