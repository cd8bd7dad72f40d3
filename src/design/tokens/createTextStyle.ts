import { fontFace } from './fontFace'

export interface TypeStyle {
  fontFamily: string
  fontSize: number
  lineHeight: number
  letterSpacing: number
}

interface TextStyleOptions {
  family: string
  weight: string
  size: number
  /** A factor, despite the name: 1.5 is one and a half times the font size. */
  lineHeightPercent: number
  letterSpacingPercent: number
}

const weightNames: Record<string, string> = { '600': 'SemiBold', '700': 'Bold' }

export function createTextStyle(options: TextStyleOptions): TypeStyle {
  const { family, weight, size, lineHeightPercent, letterSpacingPercent } = options
  return {
    fontFamily: fontFace(family, weightNames[weight] ?? 'Regular'),
    fontSize: size,
    lineHeight: size * lineHeightPercent,
    letterSpacing: (size * letterSpacingPercent) / 100
  }
}
