import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as core from '../packages/core'
import { AnimatedCircle } from './AnimatedCircle'
import { Circle, Defs, G, LinearGradient, Mask, Rect, Stop, Svg } from './shapes'
import { useReference } from './useReference'

const length = 2 * Math.PI * 40

function Ring({ from, to }: { from: string; to: string }) {
  const { id, url } = useReference()
  const [drawn] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(drawn, { toValue: 0.75, duration: 500, useNativeDriver: false }).start()
  }, [drawn])
  return (
    <Svg width={96} height={96}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="100%" x2="0" y2="0">
          <Stop offset="0%" stopColor={from} />
          <Stop offset="100%" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Circle cx={48} cy={48} r={40} stroke="#F2F2F2" strokeWidth={12} />
      <AnimatedCircle
        cx={48}
        cy={48}
        r={40}
        stroke={url}
        strokeWidth={12}
        strokeLinecap="round"
        strokeDasharray={length}
        strokeDashoffset={drawn.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
      />
    </Svg>
  )
}

function Half({ side }: { side: 'left' | 'right' }) {
  const { id, url } = useReference()
  return (
    <Svg width={48} height={48}>
      <Defs>
        <Mask id={id}>
          <Rect x={side === 'left' ? 0 : 24} width={24} height={48} fill="white" />
        </Mask>
      </Defs>
      <Circle cx={24} cy={24} r={20} fill="#CCC" />
      <G mask={url}>
        <Circle cx={24} cy={24} r={20} fill="#FCB40A" />
      </G>
    </Svg>
  )
}

export default examples('Drawings of several shapes', { core }, () => ({
  'Each with its own gradient': (
    <View style={styles.row}>
      <Ring from="#0FB9BF" to="#007C80" />
      <Ring from="#FF9869" to="#E03C31" />
    </View>
  ),
  'Each with its own mask': (
    <View style={styles.row}>
      <Half side="left" />
      <Half side="right" />
    </View>
  )
}))

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } })
