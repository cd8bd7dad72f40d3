import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'

const sizes = { xsmall: 16, small: 20, default: 32 }

const colors = {
  light: 'icon/static/primary',
  dark: 'icon/active/primary',
  green: 'icon/success/primary',
  orange: 'icon/warning/primary',
  red: 'icon/error/primary'
} satisfies Record<string, ColorToken>

export type SpinnerSize = keyof typeof sizes
export type SpinnerColor = keyof typeof colors

export interface SpinnerProps extends Omit<ActivityIndicatorProps, 'size' | 'color'> {
  size?: SpinnerSize
  /** A name, or a colour value as it is. */
  color?: SpinnerColor | (string & {})
}

const isNamed = (color: string): color is SpinnerColor => Object.hasOwn(colors, color)

export function createSpinner(useVimble: () => Vimble) {
  const Spinner = ({ size = 'default', color = 'red', ...rest }: SpinnerProps) => {
    const vimble = useVimble()
    return (
      <ActivityIndicator {...rest} size={sizes[size]} color={isNamed(color) ? vimble.color(colors[color]) : color} />
    )
  }
  Spinner.displayName = 'Spinner'
  return Spinner
}
