import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useNavigation, useRoute } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { MediaClass } from '../../../base/constants/media'
import type { MANAGE_LIBRARY } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import type { TextId } from '../../../base/texts/Texts'
import { Button } from '../../../kit/button/Button'
import { ButtonSize } from '../../../kit/button/ButtonType'
import { LoadingContent } from '../../../kit/LoadingContent'
import { EmptyView } from '../../../kit/message/EmptyView'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { MediaRecord } from '../record/ListingRecord'
import { MediaItem } from './photos/MediaItem'
import { type LibrarySelection, useFloorPlanSelection, usePhotoSelection } from './photos/useLibrarySelection'

/** Lets the agent select photos or floor plans from the project's library. */
export function ManageLibraryScreen() {
  const { mediaClass } = useRoute<ScreenRoute<typeof MANAGE_LIBRARY>>().params
  return mediaClass === MediaClass.Pphotos ? <Photos /> : <FloorPlans />
}

const Photos = observer(function Photos() {
  return <Library selection={usePhotoSelection()} hint="edit_listings.library_photos_hint" />
})

const FloorPlans = observer(function FloorPlans() {
  return <Library selection={useFloorPlanSelection()} hint="edit_listings.library_floor_plans_hint" isWhole />
})

interface LibraryProps<Medium extends MediaRecord> {
  selection: LibrarySelection<Medium>
  hint: TextId
  isWhole?: boolean
}

function Library<Medium extends MediaRecord>({ selection, hint, isWhole }: LibraryProps<Medium>) {
  const navigation = useNavigation()
  const { formatMessage } = useLocalize()
  const { editListingMedia: themeStyles } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const { media, isLoading, hasFailed, isSelected, toggle, save } = selection
  const fetch = useEffectEvent(() => void selection.fetch())
  useEffect(() => fetch(), [])
  const press = useEffectEvent(toggle)

  if (media.length === 0) {
    return (
      <View style={themeStyles.container}>
        {isLoading ? (
          <LoadingContent withTitle={false} />
        ) : (
          <EmptyView
            title={formatMessage({ id: hasFailed ? 'common.unexpected_error' : 'edit_listings.library_is_empty' })}
            buttonText={formatMessage({ id: 'common.refresh' })}
            onButtonPress={fetch}
          />
        )}
      </View>
    )
  }
  return (
    <View style={themeStyles.container}>
      <LongList
        data={media}
        extraData={isSelected}
        numColumns={3}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.content}
        ListHeaderComponent={
          <Text type={Text.types.BodyRegular1} style={[themeStyles.description, styles.hint]}>
            {formatMessage({ id: hint })}
          </Text>
        }
        renderItem={({ item }) => (
          <View style={styles.place}>
            <MediaItem
              id={`library-${item.id}`}
              data={item}
              isSelected={isSelected(item)}
              isWhole={isWhole}
              onImagePress={press}
            />
          </View>
        )}
        ListFooterComponent={SnackbarSpacer}
      />
      <View onLayout={measureFooter} style={[themeStyles.footer, { paddingBottom: bottom + 16 }]}>
        <Button
          id="manage-library-save"
          size={ButtonSize.Large}
          title={{ name: formatMessage({ id: 'common.save' }) }}
          withThrottle
          onPress={() => void save(navigation.goBack)}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { padding: 12 },
  hint: { marginHorizontal: 4 },
  place: { aspectRatio: 1, padding: 4 }
})
