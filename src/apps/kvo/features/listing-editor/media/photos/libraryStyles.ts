import { StyleSheet } from 'react-native'

/** What the library's photos and floor plans have in common. */
export const libraryStyles = StyleSheet.create({
  block: { marginTop: 24 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  half: { width: '50%', padding: 4 }
})
