import { useNavigation } from '@react-navigation/native'
import { BadgeVerifiedAwardOutline } from '@vimble/icons/BadgeVerifiedAwardOutline'
import { ChevronRightSmallOutline } from '@vimble/icons/ChevronRightSmallOutline'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { VERIFIED_LISTING } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { knownScreens } from '../../../base/navigation/knownScreens'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import type { ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { getVLStatusText } from './expiry'
import { useVLStatus } from './useVLStatus'
import { VL_AUTOMATION_IDS, vlBadgeConfig } from './vlBadgeConfig'

/** Badge with a listing's verification status. Opens the screen on which the agent can get the listing verified. */
export const VLBadge = observer(({ listingId }: { listingId: ListingId }) => {
  const { listings } = useStore()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const status = useVLStatus({ listingId })
  const badge = status && vlBadgeConfig[status]
  if (!badge) return null

  const { backgroundColor, color } = badge.styleProps
  const expiryDate = listings.getListingById(listingId)?.verificationExpiryDate
  const canOpen = knownScreens.has(VERIFIED_LISTING) && !listings.isMultiselectMode
  const open = () => navigation.navigate(VERIFIED_LISTING, { listingId: Number(listingId) })
  return (
    <Touchable
      id={VL_AUTOMATION_IDS.BADGE_BUTTON}
      disabled={!canOpen}
      hitSlop={8}
      style={[styles.badge, { backgroundColor }]}
      onPress={canOpen ? open : undefined}
    >
      <BadgeVerifiedAwardOutline width={12} height={12} fill={color} />
      <Text id={VL_AUTOMATION_IDS.BADGE_BUTTON_TEXT} type={Text.types.CaptionTiny} style={{ color }}>
        {getVLStatusText(status, badge.textLocaleKey, expiryDate, formatMessage)}
      </Text>
      {badge.showArrowIcon && canOpen && <ChevronRightSmallOutline width={12} height={12} fill={color} />}
    </Touchable>
  )
})

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 10
  }
})
