import { Text, useVimble } from '@vimble/packages/kelvaro'
import { RadioGroup } from '@vimble/packages/kelvaro/RadioGroup'
import { ScrollView, useWindowDimensions } from 'react-native'

interface FilterSectionProps {
  header?: string
  options: readonly string[]
  /** Whether the options can scroll, for lists that may be longer than the screen. */
  scrollable?: boolean
  /** Called with the pressed option, even if it is already selected. */
  onPassValue?: (text: string) => void
  select?: string
}

export function FilterSection({ header, options, scrollable = false, onPassValue, select = '' }: FilterSectionProps) {
  const { spacing } = useVimble()
  const maxHeight = useWindowDimensions().height * 0.42
  const list = (
    <RadioGroup value={select} onValueChange={value => onPassValue?.(String(value))} labelFirst>
      {options.map(text => (
        <RadioGroup.Radio key={text} value={text} style={{ paddingHorizontal: 0, paddingVertical: spacing('x3') }}>
          <RadioGroup.Radio.Label typography="body/s" color="text/active/primary">
            {text}
          </RadioGroup.Radio.Label>
        </RadioGroup.Radio>
      ))}
    </RadioGroup>
  )
  return (
    <>
      {header && <Text typography="label/m">{header}</Text>}
      {scrollable ? (
        <ScrollView showsVerticalScrollIndicator={false} style={{ maxHeight }}>
          {list}
        </ScrollView>
      ) : (
        list
      )}
    </>
  )
}
