import { Path, Svg } from 'react-native-svg'
import type { Layer } from './Layer'

export const drawLayers = (layers: Layer[], viewBox: string) => (
  <Svg width="100%" height="100%" viewBox={viewBox}>
    {layers.map(({ path, fill }) => (
      <Path key={path} d={path} fill={fill} />
    ))}
  </Svg>
)
