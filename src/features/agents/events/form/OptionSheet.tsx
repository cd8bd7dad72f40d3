import { RadioGroup } from '@vimble/packages/agent-profile/RadioGroup'
import { StyleSheet, View } from 'react-native'
import { VimbleBottomModalWrapper } from '../../parts/VimbleBottomModalWrapper'

interface OptionSheetProps {
  id: string
  title: string
  isVisible: boolean
  onClose: () => void
  value: string
  options: readonly { value: string; label: string }[]
  onSelect: (value: string) => void
}

/** Bottom sheet for selecting one option, which also closes the sheet. */
export function OptionSheet({ id, title, isVisible, onClose, value, options, onSelect }: OptionSheetProps) {
  return (
    <VimbleBottomModalWrapper id={id} title={title} isVisible={isVisible} style={styles.sheet} onClosePress={onClose}>
      <View style={styles.rows}>
        <RadioGroup
          labelFirst
          value={value}
          onValueChange={selected => {
            onSelect(selected)
            onClose()
          }}
        >
          {options.map(option => (
            <RadioGroup.Radio key={option.value} value={option.value} testID={`${id}-${option.value}`}>
              <RadioGroup.Radio.Label>{option.label}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
      </View>
    </VimbleBottomModalWrapper>
  )
}

// The negative margin cancels out the radio rows' own padding at the sides.
const styles = StyleSheet.create({ sheet: { maxHeight: 480 }, rows: { marginHorizontal: -16 } })
