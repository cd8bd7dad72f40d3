import { useMoves } from '@vimble/drag/movesContext'
import { PressGuard } from '@vimble/front/PressGuard'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { localize } from '../../../base/formats/localize'
import { translate } from '../../../base/texts/translate'
import { Icon } from '../../../kit/icons/Icon'
import { Image } from '../../../kit/images/Image'
import { Touchable } from '../../../kit/press/Touchable'
import { Progress } from '../../../kit/progress/Progress'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { type MediaItem, UPLOAD_STATUS } from '../../../stores/listing-creation/ListingMedia'

interface ImageItemProps {
  name: string
  image: MediaItem
  /** Whether this is the photo that buyers see first. */
  isCover: boolean
  onPress: () => void
  removeImage: () => void
  reUploadImage: () => void
}

/** Tile for a photo, with the state of its upload. */
export function ImageItem({ name, image, isCover, onPress, removeImage, reUploadImage }: ImageItemProps) {
  const { mediaApi } = useAppContext()
  const { width, scale } = useWindowDimensions()
  const { status, path, uploadedPath, uploadedUrl: url, isKVOMedia, caption } = image
  const moves = useMoves()
  const stored = { path: uploadedPath, url, isKVOMedia }
  const uri = uploadedPath ? mediaApi.thumbnailImageUrl(stored, scale, width, isCover ? 1 : 0.5) : path
  return (
    <View style={styles.cell}>
      <Touchable
        aria-label={[name, localize(caption)].filter(Boolean).join(': ')}
        {...moves}
        disabled={status !== UPLOAD_STATUS.uploaded}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      >
        <Image source={{ uri }} alt="" contentFit="cover" style={styles.picture} />
      </Touchable>
      {status === UPLOAD_STATUS.uploading ? (
        <View style={[styles.cover, styles.passive]}>
          <Progress />
        </View>
      ) : null}
      {status === UPLOAD_STATUS.failed ? (
        <View style={styles.cover}>
          <Touchable aria-label={translate('media_retry', { name })} onPress={reUploadImage} style={styles.retry}>
            <Icon iconName="rotate" style={styles.retryIcon} />
          </Touchable>
        </View>
      ) : null}
      {isCover && status === UPLOAD_STATUS.uploaded ? (
        <View style={styles.label}>
          <Text style={styles.labelText}>{translate('cover_image')}</Text>
        </View>
      ) : null}
      <View style={styles.corner}>
        <Touchable
          aria-label={translate('media_remove', { name })}
          hitSlop={8}
          onPress={removeImage}
          style={styles.remove}
        >
          <Icon iconName="close" style={styles.removeIcon} />
        </Touchable>
        {/* Ignores a second press, because the next photo moves here when this one is removed. */}
        <PressGuard resetKey={name} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1, overflow: 'hidden', borderRadius: 4, backgroundColor: Colors.imagePlaceholderBackground },
  picture: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.6)'
  },
  passive: { pointerEvents: 'none' },
  retry: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.retryImageBorder,
    borderRadius: 24,
    backgroundColor: Colors.white
  },
  retryIcon: { fontSize: 24, color: Colors.error },
  label: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Colors.black60,
    pointerEvents: 'none'
  },
  labelText: { ...Fonts.weight500_12, color: Colors.white },
  corner: { position: 'absolute', top: 0, right: 0, padding: 8 },
  remove: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.white87
  },
  removeIcon: { fontSize: 20, color: Colors.text }
})
