import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { showAllListings, showReportedListings } from './reportedListings'

export const LISTING_ISSUES_FILTER_AUTOMATION_IDS = {
  CONTAINER: 'listing-issues-filter',
  VIEW: 'listing-issues-filter-view-btn',
  RESET: 'listing-issues-filter-reset-btn'
} as const

/** Shows how many listings were reported, and can filter the list by them. */
export const ListingIssuesFilter = observer(() => {
  const store = useStore()
  const { listingStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const { count, appliedFilterName } = store.listingIssues
  if (count === 0 && !appliedFilterName) return null
  const text = count === 0 ? 'listings.reported_none' : localeSingularOrMultiple('listings.reported', count)
  const showLoadFailure = () => showSnackbar(formatMessage({ id: 'listings.reported_unread' }))
  const { CONTAINER, VIEW, RESET } = LISTING_ISSUES_FILTER_AUTOMATION_IDS
  return (
    <View {...injectViewId(CONTAINER)} style={styles.issues}>
      <IconDorvelle name={IconDorvelle.icons.KvoSystemWarning} style={styles.issuesIcon} />
      <Text type={Text.types.BodyRegular2} style={styles.issuesText}>
        {formatMessage({ id: text }, { value: count })}
      </Text>
      <Button
        id={appliedFilterName ? RESET : VIEW}
        type={Button.types.Bordered}
        size={Button.sizes.Small}
        title={{ name: formatMessage({ id: appliedFilterName ? 'listings.show_all' : 'listings.show' }) }}
        onPress={() => void (appliedFilterName ? showAllListings(store) : showReportedListings(store, showLoadFailure))}
      />
    </View>
  )
})
