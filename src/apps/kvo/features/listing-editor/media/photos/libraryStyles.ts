import { StyleSheet } from 'react-native'

/** Styles shared by the library's photos and floor plans. */
export const libraryStyles = StyleSheet.create({
  block: { marginTop: 24 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  half: { width: '50%', padding: 4 }
})
