import { RadioGroup } from '@vimble/packages/kelvaro/RadioGroup'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

interface RadioListProps {
  data: readonly string[]
  selectedValue: string
  onSelect: (value: string) => void
}

export function RadioList({ data, selectedValue, onSelect }: RadioListProps) {
  const { checkListRow } = useStyles(StyleType.UnitInsight)
  return (
    <RadioGroup value={selectedValue} onValueChange={value => value && onSelect(value)} labelFirst={false}>
      {data.map(text => (
        <RadioGroup.Radio key={text} value={text} style={[checkListRow, { paddingHorizontal: 0 }]}>
          <RadioGroup.Radio.Label>{text}</RadioGroup.Radio.Label>
        </RadioGroup.Radio>
      ))}
    </RadioGroup>
  )
}
