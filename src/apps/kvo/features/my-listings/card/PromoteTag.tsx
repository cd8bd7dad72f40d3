import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import type { CampaignStatus } from '../../../stores/ad-products/campaignStatus'

/** Tag for a listing's campaign, highlighted if the campaign needs attention. */
export function PromoteTag({ data }: { data: CampaignStatus }) {
  const { tag: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const needsAttention = data.expiring || data.insufficientCredits
  const colorStyle = needsAttention && styles.attentionInk
  return (
    <View {...injectViewId('listing-card-promote-tag')} style={[styles.container, needsAttention && styles.attention]}>
      <IconDorvelle name={IconDorvelle.icons.PromoteListing} style={[styles.icon, colorStyle]} />
      <Text type={Text.types.Tag} style={colorStyle}>
        {formatMessage({ id: 'promote_listing.promote' })}
      </Text>
    </View>
  )
}
