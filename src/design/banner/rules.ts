import type { ButtonAppearance } from '../button/two-axis/appearanceColors'
import type { Glyph } from '../icon/Glyph'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '../icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import { ErrorWarningAlertFill } from '../icons/ErrorWarningAlertFill'
import { InfoCircleTooltipFill } from '../icons/InfoCircleTooltipFill'
import { MinusCircleRemoveFill } from '../icons/MinusCircleRemoveFill'
import type { ColorToken } from '../theme/tokenPaths'

export type BannerVariant = 'informational' | 'success' | 'warning' | 'error'

type Table<Value> = Record<BannerVariant, Value>

const fills: Table<ColorToken> = {
  informational: 'fill/neutral/primary',
  success: 'fill/success/secondary',
  warning: 'fill/warning/secondary',
  error: 'fill/error/secondary'
}
const texts: Table<ColorToken> = {
  informational: 'text/active/primary',
  success: 'text/success/tertiary',
  warning: 'text/warning/primary',
  error: 'text/error/primary'
}
const iconColors: Table<ColorToken> = {
  informational: 'icon/active/primary',
  success: 'icon/success/tertiary',
  warning: 'icon/warning/primary',
  error: 'icon/error/primary'
}
const icons: Table<Glyph> = {
  informational: InfoCircleTooltipFill,
  success: CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  warning: MinusCircleRemoveFill,
  error: ErrorWarningAlertFill
}
const appearances: Table<ButtonAppearance> = {
  informational: 'brand',
  success: 'success',
  warning: 'warning',
  error: 'destructive'
}

export const backgroundColor = (variant: BannerVariant) => fills[variant]
export const textColor = (variant: BannerVariant) => texts[variant]
export const iconColor = (variant: BannerVariant) => iconColors[variant]
export const iconSvg = (variant: BannerVariant) => icons[variant]

/** Returns the `appearance` of the buttons in a banner. */
export const getAppearance = (variant: BannerVariant) => appearances[variant]
