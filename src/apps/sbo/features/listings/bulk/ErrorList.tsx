import { useNavigation, useRoute } from '@react-navigation/native'
import { LongList } from '@vimble/list/LongList'
import { StyleSheet, View } from 'react-native'
import { NO_VALUE } from '../../../base/listing-labels/get'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { ActionButtonsFooter } from '../../../kit/ActionButtonsFooter'
import { Header } from '../../../kit/header/Header'
import { Image } from '../../../kit/images/Image'
import { ImagePlaceholder } from '../../../kit/images/ImagePlaceholder'
import { RootView } from '../../../kit/RootView'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface ErrorEntry {
  id: string
  title?: string | null
  /** Distinguishes the listing from others with the same title. */
  details?: string
  /** Why the action has failed for this listing. */
  description?: string | null
  thumbnailUrl?: string
}

export interface ErrorListParams {
  headerTitle: string
  headerDescription: string
  actionButtonLabel: string
  data: readonly ErrorEntry[]
  onDismissList?: () => void
  /**
   * Whether the list shows degraded listings, which rank last in the search results. Otherwise, it shows listings for
   * which an action has failed.
   */
  degradedListing?: boolean
}

function ErrorRow({ entry, isFailure }: { entry: ErrorEntry; isFailure: boolean }) {
  const { title, details, description, thumbnailUrl } = entry
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        {thumbnailUrl ? (
          <Image source={{ uri: thumbnailUrl }} recyclingKey={thumbnailUrl} contentFit="cover" style={styles.photo} />
        ) : (
          <ImagePlaceholder />
        )}
      </View>
      <View style={styles.words}>
        <Text style={styles.title}>{title ?? NO_VALUE}</Text>
        {details ? <Text style={styles.text}>{details}</Text> : null}
        {description ? <Text style={[styles.text, isFailure && styles.reason]}>{description}</Text> : null}
      </View>
    </View>
  )
}

/** Lists the listings for which an action has failed, with the reasons. */
export function ErrorList() {
  const navigation = useNavigation()
  const { headerTitle, headerDescription, actionButtonLabel, data, onDismissList, degradedListing } =
    useRoute<ScreenRoute<'ErrorList'>>().params
  const dismiss = () => {
    navigation.goBack()
    onDismissList?.()
  }
  return (
    <RootView enforcedBottomInset>
      <Header navigation={navigation} title={headerTitle} headerLeftOnPress={dismiss} />
      <LongList
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ErrorRow entry={item} isFailure={!degradedListing} />}
        ListHeaderComponent={<Text style={styles.description}>{headerDescription}</Text>}
      />
      <ActionButtonsFooter firstButtonRemove secondButtonTitle={actionButtonLabel} secondButtonOnPress={dismiss} />
    </RootView>
  )
}

const styles = StyleSheet.create({
  description: { ...Fonts.weight300_14, lineHeight: 20, padding: 16, color: Colors.text },
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.divider
  },
  picture: { width: '20%', height: 56, borderRadius: 4, overflow: 'hidden' },
  photo: { ...StyleSheet.absoluteFill },
  words: { flex: 1, gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text02 },
  reason: { color: Colors.error }
})
