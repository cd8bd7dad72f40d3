import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'

export const SectionTitle = ({ children }: { children: ReactNode }) => (
  <Text role="heading" style={styles.title}>
    {children}
  </Text>
)

const styles = StyleSheet.create({ title: { ...Fonts.weight700_18, color: Colors.text } })
