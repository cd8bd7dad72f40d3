import { injectViewId } from '@platform/react/injectViewId'
import { MinusSmallFill } from '@vimble/icons/MinusSmallFill'
import { PlusAddSmallOutline } from '@vimble/icons/PlusAddSmallOutline'
import { Text } from '@vimble/packages/listing-creation'
import { RoundButton } from '@vimble/packages/listing-creation/Button'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../../base/contexts/useLocalize'

interface BaseStepperProps {
  title: string
  /** Below `min` until the agent has selected a value. */
  value: number
  min: number
  max: number
  text: string
  placeholder: string
  disabled?: boolean
  onPress: (value: number) => void
  /** Called when the minus button is pressed at `min`. Without a handler, the button is disabled at `min`. */
  onClear?: () => void
  dataAutomationId: string
}

export function BaseStepper(props: BaseStepperProps) {
  const { title, value, min, max, text, placeholder, disabled = false, onPress, onClear, dataAutomationId: id } = props
  const { formatMessage } = useLocalize()
  const clear = value === min ? onClear : undefined
  return (
    <View style={styles.row}>
      <Text {...injectViewId(`${id}-label`)} typography="label/s" style={styles.title}>
        {title}
      </Text>
      <View role="group" aria-label={title} style={styles.buttons}>
        <RoundButton
          {...injectViewId(`${id}-minus-button`)}
          small
          aria-label={formatMessage({ id: 'listing_fields.stepper.fewer' }, { name: title })}
          disabled={disabled || (value <= min && !clear)}
          onPress={clear ?? (() => onPress(value - 1))}
        >
          <MinusSmallFill />
        </RoundButton>
        <Text
          typography="body/xs"
          color={value < min ? 'text/active/secondary' : 'text/active/primary'}
          role="status"
          aria-live="polite"
          style={styles.value}
        >
          {value < min ? placeholder : text}
        </Text>
        <RoundButton
          {...injectViewId(`${id}-plus-button`)}
          small
          aria-label={formatMessage({ id: 'listing_fields.stepper.more' }, { name: title })}
          disabled={disabled || value >= max}
          onPress={() => onPress(value + 1)}
        >
          <PlusAddSmallOutline />
        </RoundButton>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  value: { minWidth: 44, textAlign: 'center' }
})
