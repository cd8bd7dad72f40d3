import type { Glyph } from '@vimble/icon/Glyph'
import { Icon, Surface, useVimble } from '@vimble/packages/insights'
import type { ColorToken } from '@vimble/theme/tokenPaths'

interface VerifiedAgentIconProps {
  icon: Glyph
  iconSize?: number
  backgroundColor?: ColorToken
  testID?: string
}

export function VerifiedAgentIcon({
  icon,
  iconSize = 16,
  backgroundColor = 'fill/brand/blue',
  testID
}: VerifiedAgentIconProps) {
  const { spacing } = useVimble()
  return (
    <Surface
      backgroundColor={backgroundColor}
      borderRadius="large"
      testID={testID}
      style={{
        alignSelf: 'flex-start',
        alignItems: 'center',
        justifyContent: 'center',
        padding: spacing('x1'),
        marginBottom: spacing('x2')
      }}
    >
      <Icon icon={icon} color="icon/active/tertiary" width={iconSize} height={iconSize} />
    </Surface>
  )
}
