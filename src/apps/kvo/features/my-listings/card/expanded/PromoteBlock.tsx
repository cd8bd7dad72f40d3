import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import {
  PROMOTED_LISTING_ACTIVE_CAMPAIGN,
  PROMOTED_LISTING_POST_LISTING_CREATION
} from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import type { TextId } from '../../../../base/texts/Texts'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { QualityBadge } from '../../../../kit/listing/QualityBadge'
import { Touchable } from '../../../../kit/press/Touchable'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { CampaignStatus } from '../../../../stores/ad-products/campaignStatus'
import type { Listing } from '../../../../stores/listings/Listing'

const stateOf = (data?: CampaignStatus): TextId => {
  if (!data?.campaign) return 'promote_listing.state.none'
  if (data.insufficientCredits) return 'promote_listing.state.no_credits'
  if (data.expiring) return 'promote_listing.state.expiring'
  return data.active ? 'promote_listing.state.active' : 'promote_listing.state.ended'
}

interface PromoteBlockProps {
  id?: string
  listing: Listing
  data?: CampaignStatus
}

/** Status of the listing's campaign. Opens the running campaign, or the screen for a new one. */
export function PromoteBlock({ id, listing, data }: PromoteBlockProps) {
  const { productTile: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  // A campaign that has run out of credits continues once the agent has new ones.
  const isRunning = data?.campaign && (data.active || data.insufficientCredits)
  const screen = isRunning ? PROMOTED_LISTING_ACTIVE_CAMPAIGN : PROMOTED_LISTING_POST_LISTING_CREATION
  return (
    <Touchable id={id} role="button" style={styles.container} onPress={() => navigation.navigate(screen, { listing })}>
      <View style={styles.top}>
        <QualityBadge quality={listing.qualityScore} />
      </View>
      <View style={styles.circle}>
        <IconDorvelle name={IconDorvelle.icons.PromoteListing} style={styles.icon} />
      </View>
      <Text type={Text.types.BodyBold5} style={styles.name}>
        {formatMessage({ id: 'promote_listing.promote' })}
      </Text>
      <Text type={Text.types.Caption} style={styles.description}>
        {formatMessage({ id: stateOf(data) })}
      </Text>
    </Touchable>
  )
}
