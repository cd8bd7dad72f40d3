import { useWindowDimensions } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { DiscreteSlider } from '../../../kit/slider/DiscreteSlider'
import type { PriorityKey } from '../../../stores/ad-products/campaignConfig'
import { DEFAULT_PRIORITY_CONFIG_DATA } from '../../../stores/ad-products/campaignTerms'

interface PrioritySliderProps {
  value: string
  onChange: (priority: PriorityKey) => void
}

export function PrioritySlider({ value, onChange }: PrioritySliderProps) {
  const { formatMessage } = useLocalize()
  const { width } = useWindowDimensions()
  const steps = DEFAULT_PRIORITY_CONFIG_DATA.map(({ index, key }) => {
    const name = formatMessage({ id: `promote_listing.priority.${key}` })
    return { index, key, label: name, stepLabel: name }
  })
  return (
    <DiscreteSlider
      id="promote-priority"
      accessibilityLabel={formatMessage({ id: 'promote_listing.campaign.listing.priority' })}
      data={steps}
      sliderLength={width - 96}
      min={0}
      max={steps.length - 1}
      values={[steps.findIndex(({ key }) => key === value)]}
      onValueChanged={index => onChange(steps[index]!.key)}
    />
  )
}
