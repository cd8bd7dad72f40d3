import { type StyleProp, View, type ViewStyle } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'

/** Placeholder for a post without an image. */
export const DefaultPost = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={style}>
    <Svg width="100%" height="100%" viewBox="0 0 328 254" preserveAspectRatio="xMinYMin slice">
      <Rect width={328} height={254} fill="#F6F7FA" />
      <Rect x={74} y={32} width={180} height={190} rx={12} fill="#FFFFFF" />
      <Rect x={90} y={48} width={148} height={94} rx={6} fill="#E8EEF4" />
      <Path d="M122 94l42-30 42 30v34h-84Z" fill="#FFFFFF" />
      <Path d="M116 98l48-34 48 34" fill="none" stroke="#A9BBCB" strokeWidth={5} strokeLinecap="round" />
      <Rect x={156} y={102} width={16} height={26} fill="#C20000" />
      <Rect x={90} y={156} width={148} height={10} rx={5} fill="#DDE3E6" />
      <Rect x={90} y={176} width={148} height={10} rx={5} fill="#DDE3E6" />
      <Rect x={90} y={196} width={88} height={10} rx={5} fill="#DDE3E6" />
    </Svg>
  </View>
)
