import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { Loader } from '../../../kit/Loader'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'

/** Shown below the last row while the next page is loading, or if that has failed. */
export const ListFooterComponent = observer(() => {
  const { listings } = useStore()
  const { listingStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { fetchInfo, isFetchMore, isSearching } = listings
  if (isFetchMore && !isSearching) {
    return (
      <View style={styles.footer}>
        <Loader />
      </View>
    )
  }
  if (!fetchInfo.error || fetchInfo.loading) return null
  return (
    <View style={styles.footer}>
      <Text type={Text.types.BodyRegular2} style={styles.emptyText}>
        {formatMessage({ id: 'listings.more_failed' })}
      </Text>
      <Button
        id="listings-retry"
        type={Button.types.Bordered}
        title={{ name: formatMessage({ id: 'common.refresh' }) }}
        onPress={() => void listings.fetchListing({ fetchNew: fetchInfo.page === 1 })}
      />
    </View>
  )
})
