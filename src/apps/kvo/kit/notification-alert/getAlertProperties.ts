import type { Glyph } from '@vimble/icon/Glyph'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { ErrorIcon } from '../icons/ErrorIcon'
import { InfoIcon } from '../icons/InfoIcon'
import { SuccessIcon } from '../icons/SuccessIcon'
import { WarningIcon } from '../icons/WarningIcon'

export type AlertType = 'error' | 'warning' | 'success' | 'info' | 'info-neutral'

export interface AlertProperties {
  iconName: Glyph
  iconColor: ColorToken
  textColor: ColorToken
  backgroundColor: ColorToken
}

const tone = (iconName: Glyph, name: 'error' | 'warning' | 'success' | 'active'): AlertProperties => ({
  iconName,
  iconColor: `icon/${name}/primary`,
  textColor: `text/${name}/primary`,
  backgroundColor: `fill/${name}/secondary`
})

const neutral: AlertProperties = { ...tone(InfoIcon, 'active'), backgroundColor: 'fill/neutral/tertiary' }

const properties = new Map<string | undefined, AlertProperties>([
  ['error', tone(ErrorIcon, 'error')],
  ['warning', tone(WarningIcon, 'warning')],
  ['success', tone(SuccessIcon, 'success')],
  ['info', tone(InfoIcon, 'active')]
])

/** Returns the icon and the colours of an alert. Unknown types are neutral. */
export const getAlertProperties = (type?: AlertType | string): AlertProperties => ({
  ...(properties.get(type) ?? neutral)
})
