import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native'

/** Keeps the agent from starting anything that the new scripts would interrupt. */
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
