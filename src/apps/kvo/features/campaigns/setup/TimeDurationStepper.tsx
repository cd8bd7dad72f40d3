import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { NumericStepper } from '../../../kit/input/NumericStepper'
import { MAX_DURATION, MIN_DURATION } from '../../../stores/ad-products/campaignTerms'

interface TimeDurationStepperProps {
  value: number
  /** Minimum duration, in days. For a running campaign, the number of days it has already run, including today. */
  min?: number
  onChange: (days: number) => void
}

export function TimeDurationStepper({ value, min = MIN_DURATION, onChange }: TimeDurationStepperProps) {
  const { formatMessage } = useLocalize()
  return (
    <NumericStepper
      id="promote-duration"
      title={formatMessage({ id: 'promote_listing.campaign.listing.campaign.duration' })}
      value={value}
      min={Math.max(min, MIN_DURATION)}
      max={MAX_DURATION}
      description={formatMessage(
        { id: localeSingularOrMultiple('promote_listing.report.days', value) },
        { days: value }
      )}
      onValueChange={onChange}
    />
  )
}
