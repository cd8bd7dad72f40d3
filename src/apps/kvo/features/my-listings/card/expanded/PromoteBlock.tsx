import { injectViewId } from '@platform/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { QualityBadge } from '../../../../kit/listing/QualityBadge'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import type { CampaignStatus } from '../../../../stores/ad-products/campaignStatus'

const stateOf = (data?: CampaignStatus): TextId => {
  if (!data?.campaign) return 'promote_listing.state.none'
  if (data.insufficientCredits) return 'promote_listing.state.no_credits'
  if (data.expiring) return 'promote_listing.state.expiring'
  return data.active ? 'promote_listing.state.active' : 'promote_listing.state.ended'
}

interface PromoteBlockProps {
  id?: string
  data?: CampaignStatus
  qualityScore?: number
}

/** How the listing's campaign stands. */
export function PromoteBlock({ id, data, qualityScore }: PromoteBlockProps) {
  const { productTile: look } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId(id)} style={look.container}>
      <View style={look.top}>
        <QualityBadge quality={qualityScore} />
      </View>
      <View style={look.circle}>
        <IconDorvelle name={IconDorvelle.icons.PromoteListing} style={look.icon} />
      </View>
      <Text type={Text.types.BodyBold5} style={look.name}>
        {formatMessage({ id: 'promote_listing.promote' })}
      </Text>
      <Text type={Text.types.Caption} style={look.description}>
        {formatMessage({ id: stateOf(data) })}
      </Text>
    </View>
  )
}
