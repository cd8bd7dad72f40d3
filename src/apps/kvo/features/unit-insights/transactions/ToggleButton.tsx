import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { ChoiceGroup } from '@vimble/selection/controlKeys'
import { StyleSheet } from 'react-native'
import { ChoiceRow } from '../../../kit/choice/ChoiceRow'

interface ToggleButtonProps {
  prefix: string
  suffix: string
  /** Whether the first option is selected. */
  active: boolean
  /** Called with the pressed option, even if it is already selected. */
  toggle: (text: string) => void
}

export function ToggleButton({ prefix, suffix, active, toggle }: ToggleButtonProps) {
  const { spacing, color, borderRadius } = useVimble()
  return (
    <Surface role="radiogroup" backgroundColor="fill/neutral/primary" borderRadius="full" style={styles.pill}>
      <ChoiceGroup>
        {[prefix, suffix].map((text, index) => {
          const isCurrent = active === (index === 0)
          return (
            <ChoiceRow
              key={text}
              isSelected={isCurrent}
              hitSlop={8}
              onPress={() => toggle(text)}
              style={{
                paddingHorizontal: spacing('x3'),
                paddingVertical: spacing('x2'),
                borderRadius: borderRadius('full'),
                backgroundColor: isCurrent ? color('fill/active/tertiary') : undefined
              }}
            >
              <Text typography="label/xs" color={isCurrent ? 'text/active/tertiary' : 'text/inactive/primary'}>
                {text}
              </Text>
            </ChoiceRow>
          )
        })}
      </ChoiceGroup>
    </Surface>
  )
}

const styles = StyleSheet.create({ pill: { flexDirection: 'row', alignSelf: 'flex-start', padding: 2 } })
