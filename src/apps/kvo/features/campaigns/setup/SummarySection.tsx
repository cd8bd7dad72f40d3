import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { PriorityKey } from '../../../stores/ad-products/campaignConfig'
import { SectionType } from '../../../stores/ad-products/campaignTerms'
import type { SummarySection as Section } from './summaryItem'

/** Section of the summary with one of the campaign's settings. */
export function SummarySection({ type, title, description, priority }: Section & { priority: string }) {
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId(`summary-${type}`)} style={{ gap: 4 }}>
      <Text role="heading" typography="label/m">
        {title}
      </Text>
      {type === SectionType.ListingPriority && (
        <Text typography="body/m">{formatMessage({ id: `promote_listing.priority.${priority as PriorityKey}` })}</Text>
      )}
      <Text typography="body/s" color="text/active/secondary">
        {description}
      </Text>
    </View>
  )
}
