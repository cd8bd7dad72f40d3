import { StyleSheet, View, type ViewProps } from 'react-native'
import { lazyComponent } from '../foundation/lazyComponent'
import type { PlayerProps } from './Player'

export interface VideoProps extends PlayerProps, Pick<ViewProps, 'style' | 'testID'> {}

const Player = lazyComponent<PlayerProps>(async () => (await import('./Player')).Player)

/** Plays a video. The player's code is loaded when the first video is rendered. */
export const Video = ({ style, testID, ...rest }: VideoProps) => (
  <View style={[styles.frame, style]} testID={testID}>
    <Player {...rest} />
  </View>
)

const styles = StyleSheet.create({ frame: { overflow: 'hidden', backgroundColor: '#000000' } })
