import { memo } from 'react'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import type { Option } from './Option'

interface ToggleButtonProps<Code> {
  id?: string
  data: Partial<Option<Code>>
  isSelected?: boolean
  /** Codes of all selected chips. */
  selectedCodes?: readonly Code[]
  /** Called with the new selection, with this chip's code added or removed. */
  onPress?: (codes: Code[]) => void
  /** Shows a tick on the selected chip, to tell the agent that several can be selected. */
  isMultiselectEnabled?: boolean
}

function ToggleButtonBase<Code>({
  data: { code, description },
  id = `listing-creation-toggle-button-${code}`,
  isSelected = false,
  selectedCodes = [],
  onPress,
  isMultiselectEnabled = false
}: ToggleButtonProps<Code>) {
  const { toggleButtonGroup: styles } = useTheme()
  const toggle = () => {
    const others = selectedCodes.filter(other => other !== code)
    const wasSelected = code !== null && others.length < selectedCodes.length
    onPress?.(wasSelected ? others : [...selectedCodes, code as Code])
  }
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      id={id}
      style={[styles.button, isSelected && styles.activeButton]}
      onPress={toggle}
    >
      {isSelected && isMultiselectEnabled ? <IconDorvelle name={IconDorvelle.icons.Check} style={styles.tick} /> : null}
      <Text id={id} type={Text.types.BodyRegular2} style={isSelected ? styles.activeTitle : styles.title}>
        {description || String(code ?? '')}
      </Text>
    </Touchable>
  )
}

/** Selectable chip. */
export const ToggleButton = memo(ToggleButtonBase) as typeof ToggleButtonBase
