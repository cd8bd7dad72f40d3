import { StyleSheet, View } from 'react-native'
import type { TierOption } from '../../../base/quotes/Quote'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { choiceOf } from '../tier/TierChoice'
import { type TierCardProps, UpgradeOption } from './UpgradeOption'

/** The cards of all tiers that a listing can have. `onChoose` gets the whole choice. */
export function UpgradeOptions({ options, onChoose, ...rest }: TierCardProps & { options: readonly TierOption[] }) {
  if (options.length === 0) return <Text style={styles.text}>{translate('upgrade_no_tiers')}</Text>
  return (
    <View role="radiogroup" aria-label={translate('upgrade_tiers')} style={styles.list}>
      {options.map(option => (
        <UpgradeOption
          key={option.title}
          option={option}
          onChoose={choice => onChoose({ ...choiceOf(options), ...choice })}
          {...rest}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  text: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text02 }
})
