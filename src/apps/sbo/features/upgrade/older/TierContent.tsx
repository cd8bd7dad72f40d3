import { webProps } from '@vimble/foundation/webProps'
import { StyleSheet, Switch, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { getFeaturedOrAdCreditLabel } from '../../../base/quotes/creditLabels'
import type { TierOption } from '../../../base/quotes/Quote'
import { translate } from '../../../base/texts/translate'
import { Divider } from '../../../kit/Divider'
import { Icon } from '../../../kit/icons/Icon'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { Tooltip } from '../../../kit/tooltip/Tooltip'
import { useUser } from '../../../stores/user/useUser'
import { CreditSection } from '../tier/CreditSection'
import { constructDurationValue } from '../tier/constructDurationValue'
import { PromoText } from '../tier/PromoText'
import { StandardContent } from '../tier/StandardContent'
import { SegmentedFeatureDuration } from './SegmentedFeatureDuration'

interface TierContentProps {
  upgradeOptionProps: TierOption
  /** Whether the listing already has this tier, so that there is nothing to buy. */
  isOwned: boolean
  /** Whether the tier can't be selected. Premium Plus can still be deselected. */
  isLocked: boolean
  handleOnPressPremiumPlusToggle: (isOn: boolean) => void
  handleOnPressFeatureDuration: (index: number) => void
}

interface PremiumPlusProps {
  option: TierOption
  isLocked: boolean
  onChange: (isOn: boolean) => void
}

function PremiumPlus({ option, isLocked, onChange }: PremiumPlusProps) {
  const { premiumPlusCost, selectedPremiumPlus = false, disabledPremiumPlus = false } = option
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const isTooExpensive = disabledPremiumPlus && !selectedPremiumPlus
  // Keep the switch enabled while Premium Plus is selected, so that the agent can always deselect it.
  const isDisabled = (isLocked && !selectedPremiumPlus) || isTooExpensive
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Text style={[styles.title, isDisabled && styles.disabled]}>{translate('add_premium_plus')}</Text>
        <Text style={[styles.text, isDisabled && styles.disabled]}>
          {isTooExpensive
            ? translate('not_enough_credits')
            : translate('premium_plus_cost_template', {
                cost: premiumPlusCost ?? 0,
                featuredOrAd: getFeaturedOrAdCreditLabel(isCreditFlattening)
              })}
        </Text>
      </View>
      <Switch
        accessibilityLabel={translate('add_premium_plus')}
        value={selectedPremiumPlus}
        disabled={isDisabled}
        onValueChange={onChange}
        trackColor={{ true: Colors.premium, false: Colors.disabledMode2 }}
        thumbColor={selectedPremiumPlus ? Colors.premium : Colors.white}
        {...webProps({ activeThumbColor: Colors.white })}
        style={styles.switch}
      />
    </View>
  )
}

/** Duration, price and options of a tier. */
export function TierContent({
  upgradeOptionProps: option,
  isOwned,
  isLocked,
  handleOnPressPremiumPlusToggle,
  handleOnPressFeatureDuration
}: TierContentProps) {
  const { productCode, productDuration, isPromo, promoBase, disabled, selected, selectedFeatureDuration } = option
  const { featured, standard } = referenceData.productCodes
  if (productCode === standard) {
    return <StandardContent {...option} listingCost={isOwned ? 0 : option.listingCost} />
  }
  const durations = constructDurationValue(option)
  const textColor = { color: disabled ? Colors.disabledMode : Colors.text }
  return (
    <>
      <Divider />
      {productCode === featured && durations ? (
        <SegmentedFeatureDuration
          values={durations}
          selectedIndex={selectedFeatureDuration}
          selectedTier={selected}
          disabled={disabled === true || isOwned}
          onPress={handleOnPressFeatureDuration}
        />
      ) : productDuration ? (
        <PromoText {...{ isPromo, promoBase, productDuration }} textStyle={textColor} durationStyle={textColor} />
      ) : null}
      {durations || productDuration ? <Divider /> : null}
      <View style={styles.price}>
        <CreditSection
          cost={isOwned ? 0 : option.cost}
          originalCost={option.originalCost}
          discountPercentage={isOwned ? 0 : option.discountPercentage}
          disabledTextColor={textColor}
        />
        <Tooltip tip={translate('feature_credit_tooltip')}>
          <Icon iconName="Information" style={[styles.information, textColor]} />
        </Tooltip>
      </View>
      {option.premiumPlusCost === undefined ? null : (
        <>
          <Divider />
          <PremiumPlus
            option={option}
            isLocked={isLocked || disabled === true}
            onChange={handleOnPressPremiumPlusToggle}
          />
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  information: { fontSize: 18 },
  label: { flexShrink: 1, gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_14, color: Colors.text },
  disabled: { color: Colors.disabledMode },
  switch: { marginRight: 8, transform: [{ scale: 1.3 }] }
})
