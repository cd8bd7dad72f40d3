import { SEMBRIO_FONT_FAMILY } from '@vimble/theme/SembrioTheme'
import { fontFace } from '@vimble/tokens/fontFace'

const style = (face: 'Light' | 'Medium' | 'Bold') => {
  const fontFamily = fontFace(SEMBRIO_FONT_FAMILY, face)
  return (fontSize: number) => ({ fontFamily, fontSize })
}
const light = style('Light')
const medium = style('Medium')
const bold = style('Bold')

/** Text styles by weight and size. The line height comes from the font unless a component sets it. */
export const Fonts = {
  weight300_12: light(12),
  weight300_13: light(13),
  weight300_14: light(14),
  weight300_16: light(16),
  weight300_18: light(18),
  weight300_20: light(20),
  weight300_24: light(24),
  weight500_8: medium(8),
  weight500_10: medium(10),
  weight500_12: medium(12),
  weight500_14: medium(14),
  weight500_16: medium(16),
  weight500_18: medium(18),
  weight500_20: medium(20),
  weight700_12: bold(12),
  weight700_14: bold(14),
  weight700_16: bold(16),
  weight700_18: bold(18),
  weight700_20: bold(20),
  weight700_24: bold(24),
  subtitle1: medium(16),
  subtitle2: medium(14),
  caption: light(12),
  BUTTON: medium(14)
} as const
