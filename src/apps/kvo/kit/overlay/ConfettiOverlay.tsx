import { Animation } from '@vimble/animation/Animation'
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Feedback } from '../animations/Feedback'

export interface Confetti {
  /** Plays the confetti once. Can be called again. */
  play(): void
}

/** Celebrates a success with confetti above the parent. Touches pass through. */
export function ConfettiOverlay({ ref }: { ref?: Ref<Confetti> }) {
  const { width } = useWindowDimensions()
  const [burst, setBurst] = useState(0)
  useImperativeHandle(ref, () => ({ play: () => setBurst(count => count + 1) }), [])
  return (
    <View style={styles.layer}>
      {burst > 0 && (
        <Animation
          key={burst}
          testID="confetti"
          source={Feedback}
          loop={false}
          style={{ width: Math.min(width, 450), height: 250 }}
          onAnimationFinish={() => setBurst(0)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 250,
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none'
  }
})
