import { useWindowDimensions } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { DiscreteSlider } from '../../../kit/slider/DiscreteSlider'

interface BudgetSliderProps {
  value: number
  min: number
  max: number
  onChange: (budget: number) => void
}

const ends = [{ index: 0 }, { index: 1 }]

export function BudgetSlider({ value, min, max, onChange }: BudgetSliderProps) {
  const { formatMessage } = useLocalize()
  const { width } = useWindowDimensions()
  return (
    <DiscreteSlider
      id="promote-budget"
      accessibilityLabel={formatMessage({ id: 'promote_listing.campaign.listing.daily.budget' })}
      data={ends}
      sliderLength={width - 96}
      min={min}
      max={max}
      values={[value]}
      withLabelIcon
      displayStartEndLabel
      onValueChanged={onChange}
    />
  )
}
