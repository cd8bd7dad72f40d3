import { StyleSheet } from 'react-native'
import { COVER_ASPECT_RATIO } from '../media/bgMediaConfig'

export const previewStyles = StyleSheet.create({
  content: { gap: 24 },
  media: {
    width: '100%',
    aspectRatio: COVER_ASPECT_RATIO,
    borderRadius: 16,
    overflow: 'hidden',
    alignSelf: 'center'
  },
  actions: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  action: { flexShrink: 1 }
})
