import type { SurfaceProps } from '../surface/SurfaceProps'
import type { ColorToken } from '../theme/tokenPaths'

interface Scheme {
  surface: Pick<SurfaceProps, 'backgroundColor' | 'borderColor' | 'borderWidth' | 'elevation'>
  icon: ColorToken
  text: ColorToken
}

const neutral: Scheme = {
  surface: { backgroundColor: 'fill/neutral/tertiary', borderWidth: 0 },
  icon: 'icon/active/primary',
  text: 'text/active/primary'
}

const schemes: Record<string, Scheme> = {
  light: {
    ...neutral,
    surface: {
      backgroundColor: 'fill/neutral/secondary',
      borderColor: 'border/active/primary',
      borderWidth: 1,
      elevation: 'soft/down/small'
    }
  },
  dark: {
    surface: { backgroundColor: 'fill/neutral/quaternary', borderWidth: 0 },
    icon: 'icon/active/tertiary',
    text: 'text/active/tertiary'
  },
  orange: {
    surface: { backgroundColor: 'fill/warning/secondary', borderWidth: 0 },
    icon: 'icon/warning/tertiary',
    text: 'text/warning/tertiary'
  },
  red: {
    surface: { backgroundColor: 'fill/error/secondary', borderWidth: 0 },
    icon: 'icon/error/primary',
    text: 'text/error/primary'
  },
  green: {
    surface: { backgroundColor: 'fill/success/secondary', borderWidth: 0 },
    icon: 'icon/success/tertiary',
    text: 'text/success/tertiary'
  },
  gray: {
    ...neutral,
    surface: { backgroundColor: 'fill/neutral/tertiary', borderColor: 'border/active/primary', borderWidth: 1 }
  }
}

/** Returns a colour scheme by its name. Defaults to the neutral one. */
export const schemeOf = (color = ''): Scheme => schemes[color] ?? neutral

/** Colour of the close icon, which stays dark on tinted alerts. */
export const iconColor = (color?: string): ColorToken =>
  color === 'dark' ? 'icon/active/tertiary' : 'icon/active/primary'
