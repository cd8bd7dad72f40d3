import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native'

/**
 * Covers the app, so that the agent can't start anything that the restart with the new JavaScript bundle would
 * interrupt.
 */
export const UpdateCover = () => (
  <Modal transparent visible>
    <View style={styles.cover}>
      <ActivityIndicator size="large" color="black" />
    </View>
  </Modal>
)

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    bottom: 200,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: 'transparent'
  }
})
