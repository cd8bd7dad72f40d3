import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import { Button } from '../packages/core/Button'
import { Animation } from './Animation'

const still = (value: number[]) => ({ a: 0, k: value })
const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } }

/** A Lottie clip of a disc that grows for one second. */
const clip = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 30,
  w: 100,
  h: 100,
  assets: [],
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 30,
      st: 0,
      ks: {
        p: still([50, 50, 0]),
        a: still([0, 0, 0]),
        s: {
          a: 1,
          k: [
            { t: 0, s: [20, 20, 100], ...ease },
            { t: 29, s: [100, 100, 100] }
          ]
        },
        r: still([0]),
        o: still([100])
      },
      shapes: [
        { ty: 'el', p: still([0, 0]), s: still([90, 90]) },
        { ty: 'fl', c: still([0.06, 0.52, 0.54, 1]), o: still([100]) }
      ]
    }
  ]
}

export default examples('Animation', { core: {} }, () => ({
  Looping: <Animation source={clip} aria-label="A disc that grows" style={styles.clip} />,
  'Once, at a press': () => {
    const [isPlaying, setPlaying] = useState(false)
    const [ends, setEnds] = useState(0)
    return (
      <View style={styles.clip}>
        <Animation
          source={clip}
          autoPlay={isPlaying}
          loop={false}
          onAnimationFinish={() => {
            setPlaying(false)
            setEnds(count => count + 1)
          }}
          style={styles.clip}
        />
        <Button onPress={() => setPlaying(true)}>
          <Button.Text>Play</Button.Text>
        </Button>
        <Text typography="body/s">Ended {ends} times</Text>
      </View>
    )
  }
}))

const styles = StyleSheet.create({ clip: { width: 120, minHeight: 120 } })
