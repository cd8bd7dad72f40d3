import { LockPrivateFill } from '@vimble/icons/LockPrivateFill'
import { PlusAddSmallFill } from '@vimble/icons/PlusAddSmallFill'
import { useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface AddButtonProps {
  label: string
  /** Whether the agent's subscription package lacks this feature. */
  isLocked?: boolean
  onPress: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** Button in place of content that the agent hasn't added yet. */
export function AddButton({ label, isLocked = false, onPress, testID, style }: AddButtonProps) {
  const { spacing } = useVimble()
  const padding = { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2') }
  return (
    <Button type="secondary" testID={testID} onPress={onPress} style={[styles.start, padding, style]}>
      <Button.Icon>{isLocked ? <LockPrivateFill /> : <PlusAddSmallFill />}</Button.Icon>
      <Button.Text>{label}</Button.Text>
    </Button>
  )
}

const styles = StyleSheet.create({ start: { alignSelf: 'flex-start' } })
