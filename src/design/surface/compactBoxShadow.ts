import type { ViewStyle } from 'react-native'
import type { Shadow } from '../tokens/BaseElevation'

export function compactBoxShadow(shadow?: Shadow): ViewStyle | undefined {
  if (!shadow) return undefined
  const { offset, blur, color, alpha } = shadow
  const opacity = Math.round(alpha * 255)
    .toString(16)
    .toUpperCase()
    .padStart(2, '0')
  return { boxShadow: [{ offsetX: offset.x, offsetY: offset.y, blurRadius: blur, color: `${color}${opacity}` }] }
}
