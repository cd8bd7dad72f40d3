import { injectViewId } from '@platform/react/injectViewId'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { Colors, useTheme } from '../../../../kit/theme'
import type { Album as AlbumRecord } from '../../../device-media/offers'

interface AlbumProps {
  id: string
  album: AlbumRecord
  onPress: (album: AlbumRecord) => void
}

/** Tile for a photo album on the phone. Shows the album's newest photo. */
export function Album({ id, album, onPress }: AlbumProps) {
  const { propertyPhoto: themeStyles } = useTheme()
  const { coverPhoto, title, count } = album
  return (
    <Touchable id={`${id}-cta`} style={[themeStyles.container, styles.tile]} onPress={() => onPress(album)}>
      {coverPhoto && (
        <Image id={`${id}-image`} source={coverPhoto.path} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
      <View {...injectViewId(`${id}-cover-background`)} style={styles.shade} />
      <View style={styles.footer}>
        <Text id={`${id}-title`} type={Text.types.BodyBold2} numberOfLines={1} style={[styles.text, styles.title]}>
          {title}
        </Text>
        <Text id={`${id}-count`} type={Text.types.Caption} style={styles.text}>
          {count}
        </Text>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tile: { aspectRatio: 1, justifyContent: 'flex-end' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 44, backgroundColor: Colors.black50 },
  footer: { flexDirection: 'row', alignItems: 'center', columnGap: 8, height: 44, paddingHorizontal: 12 },
  title: { flex: 1 },
  text: { color: Colors.white }
})
