import type { TypeStyle } from './createTextStyle'
import { fontFace } from './fontFace'

const style = (family: string, weight: '400' | '600', fontSize: number, lineHeight: number): TypeStyle => ({
  fontFamily: fontFace(family, weight === '600' ? 'SemiBold' : 'Regular'),
  fontSize,
  lineHeight,
  letterSpacing: 0
})

export const BaseTypography = {
  display: style('Poppins', '600', 68, 78),
  headline: style('Poppins', '600', 56, 64),
  title: {
    xl: style('Poppins', '600', 48, 56),
    l: style('Poppins', '600', 40, 48),
    m: style('Poppins', '600', 34, 42),
    s: style('Poppins', '600', 28, 36),
    xs: style('Poppins', '600', 24, 32)
  },
  body: {
    l: style('Inter', '400', 24, 32),
    m: style('Inter', '400', 18, 28),
    s: style('Inter', '400', 16, 24),
    xs: style('Inter', '400', 14, 20)
  },
  label: {
    l: style('Poppins', '600', 20, 28),
    m: style('Poppins', '600', 16, 24),
    s: style('Poppins', '600', 14, 20),
    xs: style('Poppins', '400', 14, 20)
  },
  caption: {
    m: style('Poppins', '600', 14, 20),
    s: style('Poppins', '600', 12, 16),
    xs: style('Poppins', '400', 12, 16)
  }
}
