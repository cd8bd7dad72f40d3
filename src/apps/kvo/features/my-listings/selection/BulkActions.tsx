import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { BULK_ACTION_REPOST } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { useStore } from '../../../stores/StoreProvider'
import { FloatingFooter } from './FloatingFooter'
import { countSelected } from './selection'
import { useBulkDeactivation } from './useBulkDeactivation'
import { useMultiselectEnd } from './useMultiselectEnd'

interface BulkActionsProps {
  onRefresh: () => void
  /** Shows the tab bar again. */
  showTabs: () => void
}

/** Actions for all selected listings. */
export const BulkActions = observer(({ onRefresh, showTabs }: BulkActionsProps) => {
  const { listings } = useStore()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { deactivateSelectedListings } = useBulkDeactivation(onRefresh)
  useMultiselectEnd(showTabs)

  const isDisabled = countSelected(listings) <= 0
  return (
    <FloatingFooter
      id="my-listings"
      isVisible={listings.isMultiselectMode}
      data={[
        {
          title: formatMessage({ id: 'ad_product.repost' }),
          icon: IconDorvelle.icons.SocialCast,
          isDisabled,
          onPress: () => navigation.navigate(BULK_ACTION_REPOST, {})
        },
        {
          title: formatMessage({ id: 'listings.deactivate' }),
          icon: IconDorvelle.icons.NotDisplay,
          isDisabled,
          onPress: () => void deactivateSelectedListings()
        }
      ]}
    />
  )
})
