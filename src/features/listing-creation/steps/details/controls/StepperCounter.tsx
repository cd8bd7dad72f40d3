import { Text } from '@vimble/packages/listing-creation'
import { useTexts } from '../../../texts/useTexts'
import { CounterRow } from './CounterRow'

interface StepperCounterProps {
  label: string
  /** Null if the agent hasn't answered. */
  value?: number | null
  /** Shown instead of the number. */
  description?: string
  min?: number
  max?: number
  disabled?: boolean
  /** Both handlers have to update `value`, because the counter is controlled. */
  onMinus: () => void
  onPlus: () => void
  /** Removes the answer when minus is pressed at the minimum. If missing, minus is disabled there. */
  onClear?: () => void
  testIDPrefix?: string
}

export function StepperCounter({
  label,
  value,
  description,
  min = 0,
  max = 10,
  disabled = false,
  onMinus,
  onPlus,
  onClear,
  testIDPrefix
}: StepperCounterProps) {
  const t = useTexts()
  const isOpen = !disabled && value !== undefined
  const clear = value === min ? onClear : undefined
  const idOf = (part: string) => testIDPrefix && `${testIDPrefix}-${part}`
  return (
    <CounterRow
      name={label}
      label={
        <Text typography="label/s" testID={idOf('label')}>
          {label}
        </Text>
      }
      text={description ?? (value === null ? t('select') : value?.toString())}
      canMinus={isOpen && (clear !== undefined || (value ?? 0) > min)}
      canPlus={isOpen && (value ?? 0) < max}
      onMinus={clear ?? onMinus}
      onPlus={onPlus}
      testID={idOf('stepper')}
      minusTestID={idOf('minus-button')}
      plusTestID={idOf('plus-button')}
    />
  )
}
