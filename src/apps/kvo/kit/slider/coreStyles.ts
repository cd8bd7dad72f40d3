import { StyleSheet } from 'react-native'

/** The slider stands on white, in every theme. */
export const coreStyles = StyleSheet.create({
  container: { height: 50, justifyContent: 'center', backgroundColor: 'white' },
  fullTrack: { flexDirection: 'row' },
  track: { height: 2, backgroundColor: '#CECECE' },
  selectedTrack: { position: 'absolute', backgroundColor: '#0D8675' },
  markerContainer: {
    position: 'absolute',
    width: 48,
    height: 48,
    backgroundColor: 'transparent',
    justifyContent: 'center',
    alignItems: 'center'
  },
  topMarkerContainer: { zIndex: 1 },
  // As wide as its label may become: what stands absolutely in a narrower box is cut off.
  step: { position: 'absolute', width: 60 },
  stepMarker: { position: 'absolute', left: 2, width: 6, height: 6, borderRadius: 3, backgroundColor: '#0000008c' },
  stepLabel: { position: 'absolute', top: 15, color: '#333' }
})
