const sizes = {
  xs: { height: 32, oblongWidth: 42, icon: 16, badge: 0 },
  sm: { height: 48, oblongWidth: 63, icon: 20, badge: 16 },
  md: { height: 64, oblongWidth: 83.2, icon: 24, badge: 16 },
  lg: { height: 72, oblongWidth: 94, icon: 32, badge: 24 },
  xl: { height: 120, oblongWidth: 157, icon: 40, badge: 32 }
}

export type AvatarSize = keyof typeof sizes
/** "round", "rectangle", or any other string for a square with rounded corners. */
export type AvatarShape = 'round' | 'rectangle' | (string & {})

export interface BoxSize {
  width: number
  height: number
}

export const iconSize = (size: AvatarSize) => sizes[size].icon
/** Side length of the badge. 0 for the smallest avatar, because a badge would hide the person. */
export const badgeSize = (size: AvatarSize) => sizes[size].badge

export function boxSize(size: AvatarSize, shape: AvatarShape): BoxSize {
  const { height, oblongWidth } = sizes[size]
  return { width: shape === 'rectangle' ? oblongWidth : height, height }
}
