import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Icon } from '../icons/Icon'
import { Colors } from '../styles/Colors'

export const ImagePlaceholder = ({ style }: { style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>> }) => (
  <Animated.View style={[styles.tile, style]}>
    <Icon iconName="camera" style={styles.camera} />
  </Animated.View>
)

const styles = StyleSheet.create({
  tile: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.imagePlaceholderBackground
  },
  camera: { fontSize: 50, color: Colors.white87 }
})
