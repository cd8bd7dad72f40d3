import { Surface } from '@vimble/packages/agent-profile'
import { StyleSheet } from 'react-native'
import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { COVER_ASPECT_RATIO } from '../media/bgMediaConfig'

/** Placeholder for agents without a cover. */
export const EmptyCover = () => (
  <Surface testID="cover-empty" aria-hidden style={styles.frame}>
    <Svg width="100%" height="100%" viewBox="0 0 188 133" preserveAspectRatio="xMidYMid slice">
      <Rect width={188} height={133} fill="#E8EEF4" />
      <Circle cx={146} cy={32} r={12} fill="#FFFFFF" />
      <Path d="M0 133V78h18V58h24v20h10V42h28v50h12V64h30v22h14V52h26v30h26v51Z" fill="#C9D6E2" />
      <Path d="M0 133v-23h30V92h34v22h22V98h40v18h28v-14h34v31Z" fill="#A9BBCB" />
    </Svg>
  </Surface>
)

const styles = StyleSheet.create({ frame: { width: '100%', aspectRatio: COVER_ASPECT_RATIO, overflow: 'hidden' } })
