import { StyleSheet } from 'react-native'

/** Sliders have a white background in every theme. */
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
  // Wide enough for the label, because a narrower box would clip it.
  step: { position: 'absolute', width: 60 },
  stepMarker: { position: 'absolute', left: 2, width: 6, height: 6, borderRadius: 3, backgroundColor: '#0000008c' },
  stepLabel: { position: 'absolute', top: 15, color: '#333' }
})
