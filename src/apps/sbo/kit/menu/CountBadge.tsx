import { StyleSheet } from 'react-native'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { RowPill } from './RowPill'

/** Number of new items on a row of the side menu. */
export const CountBadge = ({ count }: { count: number }) =>
  count > 0 ? <RowPill text={count > 99 ? '99+' : String(count)} style={styles.pill} textStyle={styles.text} /> : null

const styles = StyleSheet.create({
  pill: { backgroundColor: Colors.primaryBrandingColor },
  text: Fonts.weight700_12
})
