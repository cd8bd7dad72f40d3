import { StyleSheet, View, type ViewProps } from 'react-native'
import { lazyComponent } from '../foundation/lazyComponent'
import type { PlayerProps } from './PlayerProps'

interface AnimationProps extends PlayerProps, Pick<ViewProps, 'style' | 'testID'> {
  /** Describes the animation to screen readers. They skip animations without a label. */
  'aria-label'?: string
}

const Player = lazyComponent<PlayerProps>(async () => (await import('./Player')).Player)

/** Plays a Lottie clip. The player's code is loaded when the first animation is rendered. */
export const Animation = ({ style, testID, 'aria-label': label, ...rest }: AnimationProps) => (
  <View
    style={style}
    testID={testID}
    accessible={!!label}
    role={label ? 'img' : undefined}
    aria-label={label}
    aria-hidden={!label}
    importantForAccessibility={label ? 'yes' : 'no-hide-descendants'}
  >
    <View style={styles.clip}>
      <Player {...rest} />
    </View>
  </View>
)

const styles = StyleSheet.create({ clip: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
