/*
 * Shows a cropped photo with a delete button on top, and hands the whole `photo` object back when
 * that is pressed.
 */
import { Image } from '@vimble/packages/kelvaro/Image'
import { useMemo } from 'react'
import { View } from 'react-native'
import { useTheme } from '../theme'
import { DeleteButton } from './DeleteButton'

interface PropertyPhotoProps<Photo> {
  id?: string
  photo: Photo
  onDeletePress?: (photo: Photo) => void
}

/** Photo in the listing editor. `V550` is the URL of its medium size. */
export function PropertyPhoto<Photo extends { V550?: string }>({
  id,
  photo,
  onDeletePress
}: PropertyPhotoProps<Photo>) {
  const { propertyPhoto: styles } = useTheme()
  // Keeps the same source object while the URL is unchanged, even if the parent passes a new
  // `photo` object.
  const source = useMemo(() => ({ uri: photo.V550 }), [photo.V550])
  return (
    <View style={styles.container}>
      <Image id={id} source={source} contentFit="cover" style={styles.image} />
      <DeleteButton id={id && `${id}-delete-cta`} onPress={() => onDeletePress?.(photo)} />
    </View>
  )
}
