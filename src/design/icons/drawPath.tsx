import { Path, Svg } from 'react-native-svg'

export const drawPath = (path: string, { fill, ...frame }: { fill?: string; viewBox: string }) => (
  <Svg {...frame}>
    <Path d={path} fill={fill} />
  </Svg>
)
