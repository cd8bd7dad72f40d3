import type { Layer } from './Layer'

/** Browsers render SVG themselves, without `react-native-svg`. */
export const drawLayers = (layers: Layer[], viewBox: string) => (
  <svg width="100%" height="100%" viewBox={viewBox} aria-hidden>
    {layers.map(({ path, fill }) => (
      <path key={path} d={path} fill={fill} />
    ))}
  </svg>
)
