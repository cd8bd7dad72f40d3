import { useReturnToApp } from '@platform/app/useReturnToApp'
import { photoAlbums } from '@platform/photos/photoAlbums'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { FlatList, Platform, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { NOOP } from '../../../../base/constants/common'
import { type DEVICE_ALBUMS, DEVICE_GALLERY } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../../base/navigation/Routes'
import { LoadingContent } from '../../../../kit/LoadingContent'
import { MediaModalProvider } from '../../../../kit/media-menu/MediaModalProvider'
import { EmptyView } from '../../../../kit/message/EmptyView'
import { useTheme } from '../../../../kit/theme'
import { useFetchMedia, useMediaPermissions } from '../../../device-media/offers'
import { Album } from './Album'
import { kindOf } from './kindOf'
import { useCommon } from './useCommon'

export const AlbumsScreen = () => (
  <MediaModalProvider>
    <Albums />
  </MediaModalProvider>
)

function Albums() {
  const navigation = useNavigation<ScreenNavigation>()
  const { params } = useRoute<ScreenRoute<typeof DEVICE_ALBUMS>>()
  const { mediaGallery: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const { request } = useMediaPermissions()
  const { albums, fetchAlbums } = useFetchMedia()
  const [isLimited, setLimited] = useState(false)
  const [isLoading, setLoading] = useState(true)

  const load = useEffectEvent(() =>
    fetchAlbums({
      mediaType: kindOf(params.mediaClass),
      includeAllAlbum: true,
      includeCoverPhoto: true,
      onLoadEnd: () => setLoading(false)
    })
  )
  const start = useEffectEvent(async () => {
    // With limited access, Android hides newer photos without saying so. Let the agent choose which ones are visible.
    if (Platform.OS === 'android' && (await photoAlbums.knownAccess().catch(NOOP)) === 'limited') {
      await photoAlbums.openAccessPicker().catch(NOOP)
    }
    let isAllowed = false
    await request(undefined, isPartly => {
      isAllowed = true
      setLimited(isPartly)
      void load()
    })
    if (!isAllowed) setLoading(false)
  })
  useEffect(() => void start(), [])
  useEffect(() => (isLimited ? photoAlbums.watch(load) : undefined), [isLimited])
  // Load again when the agent returns from the settings, but only with permission. Otherwise, closing the permission
  // dialog would open it again.
  const loadOnReturn = useEffectEvent(async () => {
    if (isLoading || albums.length > 0) return
    if ((await photoAlbums.knownAccess().catch(() => 'denied')) !== 'denied') void load()
  })
  useReturnToApp(loadOnReturn)
  const { renderLimitedAccess } = useCommon(load)
  return (
    <View style={themeStyles.container}>
      {renderLimitedAccess(isLimited)}
      <FlatList
        data={albums}
        numColumns={2}
        keyExtractor={({ id, title }) => id ?? title}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 8 }]}
        renderItem={({ item, index }) => (
          <View style={styles.place}>
            <Album
              id={`album-${index}`}
              album={item}
              onPress={album => navigation.navigate(DEVICE_GALLERY, { ...params, album })}
            />
          </View>
        )}
        ListEmptyComponent={
          isLoading ? (
            <LoadingContent withTitle={false} />
          ) : (
            <EmptyView title={formatMessage({ id: 'edit_listing.media_gallery_is_empty' })} />
          )
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1, padding: 8 }, place: { width: '50%', padding: 4 } })
