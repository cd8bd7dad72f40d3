import type { ColorToken } from '../theme/tokenPaths'

/** State that a badge shares with its parts. */
export interface BadgeState {
  type: string
  color: string
  inactivated?: boolean
}

interface BadgeColors {
  fill?: ColorToken
  border?: ColorToken
  text: ColorToken
  icon?: ColorToken
  /** Colours that differ in outlined badges. Outlined badges never have a fill. */
  outlined?: Partial<BadgeColors>
}

const inactive = {
  fill: 'fill/inactive/primary',
  border: 'border/inactive/primary',
  text: 'text/inactive/primary',
  icon: 'icon/inactive/primary'
} satisfies BadgeColors

const badgeColors: Record<string, BadgeColors> = {
  neutral: {
    fill: 'fill/neutral/primary',
    border: 'border/active/primary',
    text: 'text/active/secondary',
    icon: 'icon/active/secondary'
  },
  red: {
    fill: 'fill/error/secondary',
    border: 'border/error/primary',
    text: 'text/error/primary',
    icon: 'icon/error/tertiary',
    outlined: { border: 'border/error/tertiary' }
  },
  orange: {
    fill: 'fill/warning/secondary',
    border: 'border/warning/primary',
    text: 'text/warning/tertiary',
    icon: 'icon/warning/tertiary',
    outlined: { border: 'border/warning/tertiary' }
  },
  green: {
    fill: 'fill/success/secondary',
    border: 'border/success/primary',
    text: 'text/success/tertiary',
    icon: 'icon/success/tertiary',
    outlined: { border: 'border/success/tertiary' }
  },
  teal: {
    fill: 'fill/brand/teal',
    border: 'border/brand/teal',
    text: 'text/active/tertiary',
    icon: 'icon/active/tertiary',
    outlined: { text: 'text/brand/teal', icon: 'icon/brand/teal' }
  }
}

const smallBadgeColors: Record<string, BadgeColors> = {
  neutral: { fill: 'fill/neutral/tertiary', border: 'border/active/primary', text: 'text/active/secondary' },
  lightNeutral: { fill: 'fill/neutral/primary', text: 'text/active/secondary' },
  green: {
    fill: 'fill/success/primary',
    border: 'border/success/tertiary',
    text: 'text/active/tertiary',
    outlined: { text: 'text/success/tertiary' }
  },
  lightGreen: { fill: 'fill/success/secondary', text: 'text/success/tertiary' },
  red: {
    fill: 'fill/error/primary',
    border: 'border/error/tertiary',
    text: 'text/active/tertiary',
    outlined: { text: 'text/error/tertiary' }
  },
  lightRed: { fill: 'fill/active/secondary', text: 'text/error/tertiary' },
  orange: {
    fill: 'fill/warning/primary',
    border: 'border/warning/tertiary',
    text: 'text/active/tertiary',
    outlined: { text: 'text/warning/tertiary' }
  },
  lightOrange: { fill: 'fill/warning/secondary', text: 'text/warning/tertiary' },
  teal: {
    fill: 'fill/brand/teal',
    border: 'border/brand/teal',
    text: 'text/active/tertiary',
    outlined: { text: 'text/brand/teal' }
  },
  lightTeal: { fill: 'fill/brand/lightteal', text: 'text/brand/teal' }
}

export const isFilled = ({ type }: BadgeState) => type === 'primary'

function resolve(colors: Record<string, BadgeColors>, badge: BadgeState, unknown: BadgeColors): BadgeColors {
  const own: BadgeColors = badge.inactivated ? inactive : (colors[badge.color] ?? unknown)
  return isFilled(badge) ? own : { ...own, ...own.outlined, fill: undefined }
}

export const colorsOf = (badge: BadgeState) => resolve(badgeColors, badge, inactive)
export const smallColorsOf = (badge: BadgeState) => resolve(smallBadgeColors, badge, { text: inactive.text })
