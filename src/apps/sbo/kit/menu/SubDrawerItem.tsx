import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { Button } from '../button/Button'
import { Fonts } from '../styles/Fonts'

interface SubDrawerItemProps {
  title: string
  onPress?: () => void
  /** Hides the icon that marks external links. */
  withoutIcon?: boolean
}

/** A row inside a `DrawerGroup`. */
export const SubDrawerItem = memo(function SubDrawerItem({ title, onPress, withoutIcon = false }: SubDrawerItemProps) {
  return (
    <Button
      title={title}
      iconEnd={withoutIcon ? undefined : 'external_link'}
      iconEndStyle={styles.icon}
      onPress={onPress}
      textStyle={styles.title}
      style={styles.row}
    />
  )
})

const styles = StyleSheet.create({
  row: { minHeight: 44, justifyContent: 'flex-start', paddingLeft: 56, paddingRight: 16 },
  icon: { fontSize: 20 },
  title: { ...Fonts.weight300_14, textAlign: 'left' }
})
