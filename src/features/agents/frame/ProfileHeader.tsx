import { a11yLabel } from '@vimble/foundation/a11yLabel'
import type { Glyph } from '@vimble/icon/Glyph'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { IconButton } from '@vimble/packages/agent-profile/Button'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { StyleSheet } from 'react-native'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'

interface ProfileHeaderProps {
  title?: string
  rightIcon?: Glyph
  /** Defaults to going back. */
  rightIconPress?: () => void
  /** Accessibility label of the button. */
  rightIconLabel?: string
  backgroundColor?: ColorToken
  isBackButtonVisible?: boolean
}

/** Header of the screens that show the profile. */
export function ProfileHeader({
  title,
  rightIcon: RightIcon,
  rightIconPress,
  rightIconLabel,
  backgroundColor = 'fill/neutral/secondary',
  isBackButtonVisible = true
}: ProfileHeaderProps) {
  const { spacing } = useVimble()
  const navigation = useAgentsNavigation()
  const goBack = () => navigation.goBack()
  return (
    <Surface
      backgroundColor={backgroundColor}
      style={[styles.row, { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') }]}
    >
      {isBackButtonVisible && (
        <IconButton type="tertiary" aria-label={a11yLabel('back')} testID="profile-back" onPress={goBack}>
          <ArrowLeftOutline />
        </IconButton>
      )}
      {title !== undefined && (
        <Text typography="label/l" role="heading" style={[styles.title, { marginStart: spacing('x4') }]}>
          {title}
        </Text>
      )}
      {RightIcon && (
        <IconButton
          small
          type="secondary"
          aria-label={rightIconLabel}
          testID="profile-header-action"
          style={styles.action}
          onPress={rightIconPress ?? goBack}
        >
          <RightIcon />
        </IconButton>
      )}
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  action: { marginStart: 'auto', width: 48, height: 48 }
})
