import type { Glyph } from '@vimble/icon/Glyph'
import { useVimble } from '@vimble/packages/agent-profile'
import { RoundButton } from '@vimble/packages/agent-profile/Button'

interface RoundIconButtonProps {
  theme?: 'light' | 'dark'
  icon: Glyph
  onPress: () => void
  /** Accessibility label. */
  label: string
  testID?: string
}

/** Round button for edit screens with a light or dark background. */
export function RoundIconButton({ theme = 'light', icon: Icon, onPress, label, testID }: RoundIconButtonProps) {
  const { color } = useVimble()
  // Pass a white icon, because the button's own icon colour is dark in every theme.
  const White: Glyph = props => <Icon {...props} fill={color('icon/static/primary')} />
  const isLight = theme === 'light'
  return (
    <RoundButton
      appearance={isLight ? 'light' : 'brand'}
      type={isLight ? 'primary' : 'secondary'}
      aria-label={label}
      testID={testID}
      onPress={onPress}
    >
      {isLight ? <Icon /> : <White />}
    </RoundButton>
  )
}
