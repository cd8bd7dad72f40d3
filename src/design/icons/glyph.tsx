import { Path, Svg } from 'react-native-svg'
import type { Glyph } from '../icon/Glyph'

/** A drawing of one path, filled with one colour. */
export function glyph(path: string, viewBox = '0 0 256 256'): Glyph {
  return ({ fill, width = 24, height = 24, ...rest }) => (
    <Svg {...(rest as object)} width={width} height={height} viewBox={viewBox}>
      <Path d={path} fill={fill} />
    </Svg>
  )
}
