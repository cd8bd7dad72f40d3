import type { Glyph } from '@vimble/icon/Glyph'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { LockPrivateFill } from '@vimble/icons/LockPrivateFill'
import { PlusAddSmallFill } from '@vimble/icons/PlusAddSmallFill'
import { Text } from '@vimble/packages/agent-profile'
import { IconButton } from '@vimble/packages/agent-profile/Button'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

export interface EditButtonProps {
  /**
   * Also called if the button is locked. The section then opens the screen that offers a larger subscription package.
   */
  onPress: () => void
  disabled?: boolean
  /** Whether there is no content yet. */
  isEmpty?: boolean
  /** Whether the agent's subscription package lacks this feature. */
  isLocked?: boolean
  customIcon?: Glyph
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /** Names the section that the button edits, for screen readers. */
  label?: string
  testID?: string
  style?: StyleProp<ViewStyle>
}

export function EditButton({
  onPress,
  disabled,
  isEmpty = false,
  isLocked = false,
  customIcon,
  title,
  titleStyle,
  label = title,
  testID = 'edit-button',
  style
}: EditButtonProps) {
  const t = useAgentsTranslation()
  const action = isLocked ? 'section_locked' : isEmpty ? 'section_add' : 'section_edit'
  const Icon = isLocked ? LockPrivateFill : (customIcon ?? (isEmpty ? PlusAddSmallFill : EditPencilWriteOutline))
  return (
    <View style={[styles.row, style]}>
      {title !== undefined && (
        <Text typography="body/s" style={titleStyle}>
          {title}
        </Text>
      )}
      <IconButton
        appearance="light"
        disabled={disabled}
        aria-label={t(action, { title: label })}
        testID={testID}
        onPress={onPress}
      >
        <Icon />
      </IconButton>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } })
