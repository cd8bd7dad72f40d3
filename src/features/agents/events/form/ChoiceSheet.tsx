import { RadioGroup } from '@vimble/packages/agent-profile/RadioGroup'
import { StyleSheet, View } from 'react-native'
import { VimbleBottomModalWrapper } from '../../parts/VimbleBottomModalWrapper'

interface ChoiceSheetProps {
  id: string
  title: string
  isVisible: boolean
  onClose: () => void
  value: string
  choices: readonly { value: string; label: string }[]
  onChoose: (value: string) => void
}

/** Bottom sheet for selecting one option, which also closes the sheet. */
export function ChoiceSheet({ id, title, isVisible, onClose, value, choices, onChoose }: ChoiceSheetProps) {
  return (
    <VimbleBottomModalWrapper id={id} title={title} isVisible={isVisible} style={styles.sheet} onClosePress={onClose}>
      <View style={styles.rows}>
        <RadioGroup
          labelFirst
          value={value}
          onValueChange={chosen => {
            onChoose(chosen)
            onClose()
          }}
        >
          {choices.map(choice => (
            <RadioGroup.Radio key={choice.value} value={choice.value} testID={`${id}-${choice.value}`}>
              <RadioGroup.Radio.Label>{choice.label}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
      </View>
    </VimbleBottomModalWrapper>
  )
}

// Radio rows have their own padding at the sides.
const styles = StyleSheet.create({ sheet: { maxHeight: 480 }, rows: { marginHorizontal: -16 } })
