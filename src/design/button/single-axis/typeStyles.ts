import type { SpinnerColor } from '../../spinner/createSpinner'
import type { ColorToken, ElevationToken } from '../../theme/tokenPaths'

interface TypeStyle {
  background?: ColorToken
  border?: ColorToken
  text: ColorToken
  icon: ColorToken
  spinner: SpinnerColor
  elevation?: ElevationToken
}

/** Styles of enabled buttons, by type. */
export const typeStyles = {
  primary: {
    background: 'fill/active/primary',
    border: 'border/active/quaternary',
    text: 'text/static/primary',
    icon: 'icon/static/primary',
    spinner: 'light',
    elevation: 'hard/down/small'
  },
  secondary: {
    border: 'border/active/tertiary',
    text: 'text/active/primary',
    icon: 'icon/active/primary',
    spinner: 'dark'
  },
  tertiary: {
    background: 'fill/active/secondary',
    border: 'border/neutral/secondary',
    text: 'text/active/primary',
    icon: 'icon/active/primary',
    spinner: 'dark',
    elevation: 'hard/down/small'
  },
  light: {
    background: 'fill/static/primary',
    border: 'border/active/secondary',
    text: 'text/static/secondary',
    icon: 'icon/active/primary',
    spinner: 'dark',
    elevation: 'hard/down/small'
  },
  dark: {
    background: 'fill/static/secondary',
    border: 'border/active/tertiary',
    text: 'text/static/primary',
    icon: 'icon/static/primary',
    spinner: 'light',
    elevation: 'hard/down/small'
  },
  link: {
    text: 'text/active/primary',
    icon: 'icon/active/primary',
    spinner: 'dark'
  }
} satisfies Record<string, TypeStyle>

export type SingleAxisType = keyof typeof typeStyles

/** Returns the style of a button type. Defaults to the style of "primary". */
export const styleOf = (type?: SingleAxisType): TypeStyle => (type && typeStyles[type]) || typeStyles.primary
