import { Animation } from '@vimble/animation/Animation'
import { examples } from '@vimble/catalogue/Examples'
import { StyleSheet } from 'react-native'
import { Feedback, PulseAnimation } from '.'

export default examples('Kit: clips', { kelvaro: {} }, () => ({
  Pulse: <Animation source={PulseAnimation} style={styles.pulse} />,
  Confetti: <Animation source={Feedback} style={styles.confetti} />
}))

const styles = StyleSheet.create({ pulse: { width: 96, height: 96 }, confetti: { width: 270, height: 480 } })
