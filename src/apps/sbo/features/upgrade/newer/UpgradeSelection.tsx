import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { type TierCardProps, UpgradeOption } from '../older/UpgradeOption'
import { choiceOf } from '../tier/TierChoice'
import { formatUpgradeOptions } from './formatUpgradeOptions'

type UpgradeSelectionProps = Pick<TierCardProps, 'listing' | 'onAutoUpgradeChange' | 'onNavigateToMedia'>

/** The tiers of a listing. The choice lies in the state of listing creation. */
export function UpgradeSelection({ listing, ...rest }: UpgradeSelectionProps) {
  const { upgradeOptions = [], setUpgradeOptions, enabledAutoUpgrade, sufficientPremiumImages } = useListingsCreation()
  if (upgradeOptions.length === 0) return <Text style={styles.text}>{translate('upgrade_no_tiers')}</Text>
  return (
    <View role="radiogroup" aria-label={translate('upgrade_tiers')} style={styles.list}>
      {upgradeOptions.map(option => (
        <UpgradeOption
          key={option.title}
          option={option}
          listing={listing}
          onChoose={choice =>
            setUpgradeOptions(
              formatUpgradeOptions({
                items: upgradeOptions,
                listing,
                choice: { ...choiceOf(upgradeOptions), ...choice }
              })
            )
          }
          isAutoUpgrade={enabledAutoUpgrade}
          hasEnoughPhotos={sufficientPremiumImages}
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
