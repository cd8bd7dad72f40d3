import type { SpinnerColor } from '../../spinner/createSpinner'
import type { ColorToken } from '../../theme/tokenPaths'

export type ButtonType = 'primary' | 'secondary' | 'tertiary'
export type ButtonAppearance = 'brand' | 'success' | 'warning' | 'destructive' | 'light' | 'dark'

type Table<Value> = Record<ButtonAppearance, Value>

/** Fills of primary buttons. */
export const fills: Table<{ enabled: ColorToken; disabled: ColorToken }> = {
  brand: { enabled: 'fill/active/primary', disabled: 'fill/inactive/primary' },
  success: { enabled: 'fill/success/primary', disabled: 'fill/inactive/primary' },
  warning: { enabled: 'fill/warning/primary', disabled: 'fill/inactive/primary' },
  destructive: { enabled: 'fill/error/primary', disabled: 'fill/inactive/primary' },
  light: { enabled: 'fill/static/primary', disabled: 'fill/static/primary' },
  dark: { enabled: 'fill/static/secondary', disabled: 'fill/static/secondary' }
}

/** Fills of secondary and tertiary buttons that lie on photos. */
export const translucentFills: Partial<Table<ColorToken>> = {
  light: 'fill/transparency/primary',
  dark: 'fill/transparency/secondary'
}

export const borders: Table<{ primary: ColorToken; secondary: ColorToken }> = {
  brand: { primary: 'border/active/quaternary', secondary: 'border/active/tertiary' },
  success: { primary: 'border/success/tertiary', secondary: 'border/success/tertiary' },
  warning: { primary: 'border/warning/primary', secondary: 'border/warning/primary' },
  destructive: { primary: 'border/error/tertiary', secondary: 'border/error/tertiary' },
  light: { primary: 'border/static/primary', secondary: 'border/static/primary' },
  dark: { primary: 'border/static/secondary', secondary: 'border/static/secondary' }
}

interface Contents<Value> {
  primary: Value
  /** For secondary and tertiary buttons. */
  other: Value
}

export const texts: Table<Contents<ColorToken>> = {
  brand: { primary: 'text/static/primary', other: 'text/active/primary' },
  success: { primary: 'text/static/primary', other: 'text/success/primary' },
  warning: { primary: 'text/static/primary', other: 'text/warning/primary' },
  destructive: { primary: 'text/static/primary', other: 'text/error/primary' },
  light: { primary: 'text/static/secondary', other: 'text/static/primary' },
  dark: { primary: 'text/static/primary', other: 'text/active/primary' }
}

export const icons: Table<Contents<ColorToken>> = {
  brand: { primary: 'icon/static/primary', other: 'icon/active/primary' },
  success: { primary: 'icon/static/primary', other: 'icon/success/primary' },
  warning: { primary: 'icon/static/primary', other: 'icon/warning/primary' },
  destructive: { primary: 'icon/static/primary', other: 'icon/error/primary' },
  light: { primary: 'icon/static/secondary', other: 'icon/static/primary' },
  dark: { primary: 'icon/static/primary', other: 'icon/active/primary' }
}

export const spinners: Table<Contents<SpinnerColor>> = {
  brand: { primary: 'light', other: 'dark' },
  success: { primary: 'light', other: 'green' },
  warning: { primary: 'light', other: 'orange' },
  destructive: { primary: 'light', other: 'red' },
  light: { primary: 'dark', other: 'light' },
  dark: { primary: 'light', other: 'dark' }
}
