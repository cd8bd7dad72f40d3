import { PlayGoFill } from '@vimble/icons/PlayGoFill'
import { Icon, Surface, useVimble } from '@vimble/packages/agent-profile'
import { StyleSheet, View } from 'react-native'

/** Play icon on a video's thumbnail. The whole thumbnail can be pressed. */
export function VideoControl() {
  const { spacing } = useVimble()
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.layer]}>
      <Surface borderRadius="medium" style={[styles.box, { padding: spacing('x2') }]}>
        <Icon icon={PlayGoFill} width={36} height={36} color="icon/active/tertiary" />
      </Surface>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  box: { backgroundColor: 'rgba(0, 0, 0, 0.6)' }
})
