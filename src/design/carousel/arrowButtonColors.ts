import type { ColorToken } from '../theme/tokenPaths'

export enum ArrowButtonType {
  Primary = 'primary',
  Secondary = 'secondary',
  Tertiary = 'tertiary'
}

export function getArrowButtonBackgroundColor(type: ArrowButtonType, isDark: boolean): ColorToken {
  switch (type) {
    case ArrowButtonType.Primary:
      return isDark ? 'fill/static/secondary' : 'fill/static/primary'
    case ArrowButtonType.Secondary:
    case ArrowButtonType.Tertiary:
      return isDark ? 'fill/transparency/secondary' : 'fill/transparency/primary'
    default:
      return 'fill/static/primary'
  }
}

export function getArrowButtonIconColor(type: ArrowButtonType, isDark: boolean): ColorToken {
  switch (type) {
    case ArrowButtonType.Primary:
      return isDark ? 'fill/static/primary' : 'icon/static/secondary'
    case ArrowButtonType.Secondary:
      return isDark ? 'border/static/secondary' : 'icon/static/primary'
    case ArrowButtonType.Tertiary:
      return isDark ? 'icon/static/secondary' : 'icon/static/primary'
    default:
      return 'fill/static/primary'
  }
}

export const getArrowButtonBorderColor = (isDark: boolean): ColorToken =>
  isDark ? 'border/static/secondary' : 'border/static/primary'
