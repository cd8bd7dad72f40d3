import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { openScreen } from '../../../base/navigation/openScreen'
import { SUBSCRIPTION } from '../../../base/navigation/screenNames'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { SpecialistDetail, SummarySpecialist } from '../../../stores/credits/Inventory'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { AreaCondoSpecialist } from './AreaCondoSpecialist'
import { SpecialistMessageBox } from './SpecialistMessageBox'

interface SpecialistPackageProps {
  rootStyle?: StyleProp<ViewStyle>
  /** Whether to list all areas and condos in the package. If false, shows a button that opens the subscription. */
  isSubscriptionScreen?: boolean
  summarySpecialist?: SummarySpecialist | null
  specialistDetails?: { data?: SpecialistDetail[] | null } | null
}

/** The agent's specialist package and its requirements. */
export function SpecialistPackage({
  rootStyle,
  isSubscriptionScreen = false,
  summarySpecialist,
  specialistDetails
}: SpecialistPackageProps) {
  const isOn = useFeatureToggle().featureFlag?.specialistPackage === true
  // Hide this section for agents without a specialist package, who have neither a summary nor details.
  if (!isOn || !(summarySpecialist || specialistDetails?.data?.length)) return null
  return (
    <View style={[styles.frame, rootStyle]}>
      <Text role="heading" style={styles.title}>
        {translate('your_specialist_package')}
      </Text>
      {isSubscriptionScreen ? null : <Text style={styles.text}>{translate('specialist_view_more')}</Text>}
      {summarySpecialist?.errors ? <SpecialistMessageBox summarySpecialist={summarySpecialist} /> : null}
      {isSubscriptionScreen ? (
        <AreaCondoSpecialist specialistList={specialistDetails?.data ?? []} />
      ) : (
        <Button
          title={translate('view_package')}
          onPress={() => openScreen(SUBSCRIPTION)}
          textStyle={{ color: Colors.tintColor }}
          style={styles.button}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 6, borderColor: Colors.borderSubscription },
  title: { ...Fonts.weight700_18, color: Colors.text },
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text },
  button: { alignSelf: 'flex-start', paddingHorizontal: 0 }
})
