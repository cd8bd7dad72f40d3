import { StyleSheet } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { RowPill } from './RowPill'

/** Marks a row of the side menu as beta. */
export const BetaTag = () => <RowPill text={translate('beta')} style={styles.pill} textStyle={styles.text} />

const styles = StyleSheet.create({ pill: { backgroundColor: Colors.betaBadge }, text: Fonts.weight500_12 })
