import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface TierHeaderProps {
  title: string
  description?: string | null
  /** Whether this is the listing's current tier. */
  active?: boolean | null
  disabled?: boolean | null
  isPremium?: boolean
  selected?: boolean | null
  tierColor: string
}

export function TierHeader({ title, description, active, disabled, isPremium, selected, tierColor }: TierHeaderProps) {
  const color = disabled ? Colors.disabledMode : Colors.text
  const badge = disabled
    ? { color: Colors.disabledMode, backgroundColor: Colors.disabledMode2 }
    : { color: Colors.white, backgroundColor: Colors.premium }
  return (
    <View style={styles.column}>
      {active ? <Text style={[styles.badge, styles.current]}>{translate('current_upgrade')}</Text> : null}
      <View style={styles.row}>
        <Text role="heading" style={[styles.title, { color: selected && !disabled ? tierColor : color }]}>
          {title}
        </Text>
        {isPremium ? <Text style={[styles.badge, badge]}>{translate('highest_upgrade').toUpperCase()}</Text> : null}
      </View>
      {description ? <Text style={[styles.description, { color }]}>{description}</Text> : null}
      {isPremium ? (
        <Text style={[styles.description, { color }]}>
          <Text style={styles.plus}>{translate('premium_plus_title')}</Text>
          {translate('premium_plus_description')}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  title: { ...Fonts.weight700_24 },
  badge: {
    ...Fonts.weight500_12,
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden'
  },
  current: { color: Colors.white, backgroundColor: Colors.tintColor },
  description: { ...Fonts.weight300_16, lineHeight: 24 },
  plus: { ...Fonts.weight700_16 }
})
