import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'

const sizes = { xsmall: 16, small: 20, default: 32 }

const colors = {
  light: 'icon/static/primary',
  // Has to be visible on white in every theme.
  dark: 'icon/neutral/primary',
  green: 'icon/success/primary',
  orange: 'icon/warning/primary',
  red: 'icon/error/primary'
} satisfies Record<string, ColorToken>

export type SpinnerSize = keyof typeof sizes
export type SpinnerColor = keyof typeof colors

export interface SpinnerProps extends Omit<ActivityIndicatorProps, 'size' | 'color'> {
  size?: SpinnerSize
  /** Name of a spinner colour, or any colour value. Defaults to the brand's colour. */
  color?: SpinnerColor | (string & {})
}

function colorOf(vimble: Vimble, color?: string) {
  if (!color) return vimble.color('fill/active/primary')
  return Object.hasOwn(colors, color) ? vimble.color(colors[color as SpinnerColor]) : color
}

export function createSpinner(useVimble: () => Vimble) {
  const Spinner = ({ size = 'default', color, ...rest }: SpinnerProps) => (
    <ActivityIndicator
      accessibilityLabel={a11yLabel('loading')}
      {...rest}
      size={sizes[size]}
      color={colorOf(useVimble(), color)}
    />
  )
  Spinner.displayName = 'Spinner'
  return Spinner
}
