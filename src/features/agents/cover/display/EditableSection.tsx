import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { EditButton, type EditButtonProps } from '../../frame/EditButton'

/** Places an edit button in the upper right corner of its content. */
export const EditableSection = ({ children, style, ...button }: EditButtonProps & { children: ReactNode }) => (
  <View>
    {children}
    <EditButton {...button} style={[styles.button, style]} />
  </View>
)

const styles = StyleSheet.create({ button: { position: 'absolute', top: 8, right: 8 } })
