import { useNavigation } from '@react-navigation/native'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { RoundButton } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ListingId } from '../../stores/listings/Listing'
import { useStore } from '../../stores/StoreProvider'

interface VLApplicationHeaderProps {
  listingId: ListingId
  /** Whether this is the first screen of the flow. */
  isFirst?: boolean
}

/** Header with a back button and the name of the listing. */
export const VLApplicationHeader = observer(({ listingId, isFirst = false }: VLApplicationHeaderProps) => {
  const listing = useStore().listings.getListingById(listingId)
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const { top } = useSafeAreaInsets()
  const navigation = useNavigation()
  return (
    <View
      style={[
        styles.row,
        { gap: spacing('x4'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') },
        { paddingTop: spacing('x3') + top }
      ]}
    >
      <RoundButton
        testID="vl-header-button"
        aria-label={formatMessage({ id: isFirst ? 'common.close' : 'common.back' })}
        onPress={navigation.goBack}
        style={styles.button}
      >
        {isFirst ? <CrossedLargeCloseOutline /> : <ArrowLeftOutline />}
      </RoundButton>
      <View style={styles.texts}>
        <Text role="heading" typography="label/l" numberOfLines={1}>
          {formatMessage({ id: 'vl.application.header.title' })}
        </Text>
        {listing ? (
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={1}>
            {listing.localizedTitle || listing.title}
          </Text>
        ) : null}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1 }
})
