import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { SectionList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { DEVICE_GALLERY } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../../base/navigation/Routes'
import { BackButton } from '../../../../kit/header/BackButton'
import { HeaderRightButton } from '../../../../kit/header/HeaderRightButton'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { LoadingContent } from '../../../../kit/LoadingContent'
import { EmptyView } from '../../../../kit/message/EmptyView'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { type GalleryItem, useFetchMedia } from '../../../device-media/offers'
import type { PickedFiles } from '../QueueEntry'
import { MULTISELECT_TITLE_MAP } from './classTexts'
import { kindOf } from './kindOf'
import { ListItem } from './ListItem'
import { useRemainingSlots } from './useRemainingSlots'

const PAGE_SIZE = 60
const noSelection: PickedFiles = new Map()

/** Shows the photos or videos of an album. A press adds one right away, a long press starts a multiple selection. */
export function GalleryScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { album, mediaClass, currentCount, onAddPress } = useRoute<ScreenRoute<typeof DEVICE_GALLERY>>().params
  const { mediaGallery: themeStyles, colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const { remaining, showLimitReached } = useRemainingSlots(mediaClass, currentCount)
  const { mediaSections, paginationInfo, fetchMedia, refreshMedia } = useFetchMedia()
  const [isLoading, setLoading] = useState(true)
  const [isMultiselectEnabled, setMultiselectEnabled] = useState(false)
  const [selectedMedia, setSelectedMedia] = useState(noSelection)

  const query = {
    album,
    mediaType: kindOf(mediaClass),
    includeFormatBySection: true,
    onLoadEnd: () => setLoading(false)
  }
  const fetchNext = useEffectEvent(() => fetchMedia({ ...query, amount: PAGE_SIZE, paginationInfo }))
  useEffect(() => void fetchNext(), [])

  const { size } = selectedMedia
  useLayoutEffect(() => {
    const { Close, MultiselectCheckbox } = IconDorvelle.icons
    const end = () => {
      setMultiselectEnabled(false)
      setSelectedMedia(noSelection)
    }
    const selected = formatMessage({ id: 'edit_listing.media_gallery_multiselect_selected_title' }, { amount: size })
    navigation.setOptions(
      isMultiselectEnabled
        ? {
            title: size ? selected : formatMessage({ id: MULTISELECT_TITLE_MAP[mediaClass] }),
            headerLeft: () => <BackButton id="close-button" icon={Close} onPress={end} />,
            headerRight: () =>
              size > 0 && (
                <HeaderRightButton
                  id="ok-button"
                  title={formatMessage({ id: 'common.ok' })}
                  titleStyle={{ color: colors.link }}
                  withThrottle
                  onPress={() => onAddPress(selectedMedia, navigation)}
                />
              )
          }
        : {
            title: album.title,
            headerLeft: () => <BackButton id="back-button" />,
            headerRight: () => (
              <HeaderRightButton
                id="multiselect-checkbox"
                icon={MultiselectCheckbox}
                accessibilityLabel={formatMessage({ id: 'edit_listing.media_gallery_select' })}
                onPress={() => setMultiselectEnabled(true)}
              />
            )
          }
    )
  }, [navigation, formatMessage, colors, album, mediaClass, isMultiselectEnabled, selectedMedia, size, onAddPress])

  const toggle = (item: GalleryItem) => {
    const others = new Map(selectedMedia)
    if (!others.delete(item.id)) {
      if (size >= remaining) return showLimitReached()
      others.set(item.id, item)
    }
    setSelectedMedia(others)
  }
  const press = useEffectEvent((item: GalleryItem) =>
    isMultiselectEnabled ? toggle(item) : onAddPress(new Map([[item.id, item]]), navigation)
  )
  const startSelection = useEffectEvent((item: GalleryItem) => {
    setMultiselectEnabled(true)
    toggle(item)
  })

  return (
    <SectionList
      sections={[...mediaSections].map(([title, rows]) => ({ title, data: rows }))}
      keyExtractor={row => row[0]?.id ?? ''}
      extraData={selectedMedia}
      style={themeStyles.container}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section }) => (
        <Text role="heading" type={Text.types.BodyBold1} style={themeStyles.title}>
          {section.title}
        </Text>
      )}
      renderItem={({ item: row }) => (
        <View style={styles.row}>
          {row.map(item => (
            <ListItem
              key={item.id}
              id="gallery-item"
              item={item}
              isSelected={selectedMedia.has(item.id)}
              onPress={press}
              onLongPress={startSelection}
            />
          ))}
        </View>
      )}
      refreshing={false}
      onRefresh={() => void refreshMedia(query)}
      onEndReached={fetchNext}
      ListEmptyComponent={
        isLoading ? (
          <LoadingContent withTitle={false} />
        ) : (
          <EmptyView title={formatMessage({ id: 'edit_listing.media_gallery_is_empty' })} />
        )
      }
    />
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, row: { flexDirection: 'row' } })
