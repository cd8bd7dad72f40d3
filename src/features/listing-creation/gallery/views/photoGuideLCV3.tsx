import { Circle, G, Path, Rect, Svg } from '@vimble/drawing/shapes'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface RoomProps {
  wall: string
  floor: string
  sky: string
  sofa: string
  shade: string
}

/** A living room: a window, a lamp, a plant and a sofa. */
const Room = ({ wall, floor, sky, sofa, shade }: RoomProps) => (
  <>
    <Rect width={220} height={136} rx={8} fill={wall} />
    <Path d="M0 104h220v24a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8z" fill={floor} />
    <Rect x={62} y={16} width={96} height={52} rx={3} fill="#FFF" />
    <Path d="M66 20h42v44H66zM112 20h42v44h-42z" fill={sky} />
    <Path d="M30 48h20l6 18H24zM38 66h4v46h-4zM30 110h20v4H30z" fill={shade} />
    <Path
      d="M184 96h20l-3 20h-14zM193 96c-16-8-18-26-12-34 8 6 12 18 12 34zM195 96c-2-20 4-34 14-40 4 14-2 32-14 40z"
      fill={shade}
    />
    <Path d="M70 78a8 8 0 0 1 8-8h64a8 8 0 0 1 8 8v12h4a6 6 0 0 1 6 6v20H60V96a6 6 0 0 1 6-6h4z" fill={sofa} />
    <Path d="M60 104h100v2H60zM109 72h2v32h-2z" fill={floor} />
  </>
)

const Mark = ({ fill, children }: { fill: string; children: ReactNode }) => (
  <>
    <Circle cx={220} cy={0} r={16} fill={fill} stroke="#FFF" strokeWidth={3} />
    <G stroke="#FFF" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </G>
  </>
)

const styles = StyleSheet.create({ frame: { width: '100%', minHeight: 333, aspectRatio: 320 / 333, maxHeight: 420 } })

/** A bright, level photo of a room, and below it a dark and slanted one. */
export const photoGuideLCV3 = (
  <View style={styles.frame}>
    <Svg width="100%" height="100%" viewBox="0 0 320 333">
      <G transform="translate(50 20)">
        <Room wall="#FDF3E7" floor="#E3C9A8" sky="#A9DCF5" sofa="#0F858A" shade="#4C9A6A" />
        <Mark fill="#1E8E4E">
          <Path d="M213 0l5 5 9-10" fill="none" />
        </Mark>
      </G>
      <G transform="translate(66 186) rotate(-9 110 68)">
        <Room wall="#6B6660" floor="#4F463C" sky="#8A98A0" sofa="#2C4A4C" shade="#35473B" />
        <Mark fill="#C20000">
          <Path d="M214-6l12 12M226-6l-12 12" fill="none" />
        </Mark>
      </G>
    </Svg>
  </View>
)
