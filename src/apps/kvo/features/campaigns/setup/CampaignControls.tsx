import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { NumericStepper } from '../../../kit/input/NumericStepper'
import { formatStepValue } from '../../../kit/slider/formatStepValue'
import { useAdCreditsFlag } from '../../../kit/slider/useAdCreditsFlag'
import { Text as KitText } from '../../../kit/text/Text'
import type { CampaignSettings } from '../../../stores/ad-products/campaignConfig'
import { useStore } from '../../../stores/StoreProvider'
import { BudgetSlider } from './BudgetSlider'
import { lastDay } from './durationText'
import { PrioritySlider } from './PrioritySlider'
import { TimeDurationStepper } from './TimeDurationStepper'

interface CampaignControlsProps {
  choose: (changes: Partial<CampaignSettings>) => void
  /** Start date of a running campaign. */
  startDate?: string
  /** Number of days that a running campaign has already run, including today. */
  startedDays?: number
}

/** Controls for a campaign's priority, budget and duration. */
export const CampaignControls = observer(({ choose, startDate, startedDays }: CampaignControlsProps) => {
  const { budgetValue, minBudget, maxBudget, duration, priorityLabel } =
    useStore().promotedListingService.selectedCampaignConfig
  const hasAdCredits = useAdCreditsFlag()
  const localize = useLocalize()
  const { formatMessage } = localize
  return (
    <>
      <View style={styles.section}>
        <KitText type={KitText.types.SectionLabel}>
          {formatMessage({ id: 'promote_listing.campaign.listing.priority' })}
        </KitText>
        <View style={styles.slider}>
          <PrioritySlider value={priorityLabel} onChange={priority => choose({ priority })} />
        </View>
      </View>
      <View style={styles.section}>
        <NumericStepper
          id="promote-budget-value"
          title={formatMessage({ id: 'promote_listing.campaign.listing.daily.budget' })}
          value={budgetValue}
          min={minBudget}
          max={maxBudget}
          description={formatStepValue(budgetValue, hasAdCredits)}
          onValueChange={budget => choose({ budget })}
        />
        <View style={styles.slider}>
          <BudgetSlider value={budgetValue} min={minBudget} max={maxBudget} onChange={budget => choose({ budget })} />
        </View>
      </View>
      <View style={styles.section}>
        <TimeDurationStepper value={duration} min={startedDays} onChange={days => choose({ duration: days })} />
        <Text typography="body/xs" color="text/active/secondary">
          {formatMessage({ id: 'promote_listing.until' }, { date: lastDay(duration, localize, startDate) })}
        </Text>
      </View>
    </>
  )
})

const styles = StyleSheet.create({ section: { gap: 12 }, slider: { alignItems: 'center' } })
