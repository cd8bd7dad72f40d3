import { StyleSheet } from 'react-native'
import { COVER_ASPECT_RATIO } from '../media/bgMediaConfig'

export const previewStyles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 24 },
  /** As the cover stands on the profile. */
  media: {
    width: '100%',
    maxHeight: '60%',
    aspectRatio: COVER_ASPECT_RATIO,
    borderRadius: 16,
    overflow: 'hidden',
    alignSelf: 'center'
  },
  actions: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  action: { flexShrink: 1 }
})
