import { ResultLoadingIndicator } from '@core/result-screens/ResultLoadingIndicator'
import { BuildProfile } from '@platform/build/BuildProfile'
import { settings } from '@platform/build/settings'
import { callNumber, sendEmail } from '@platform/links/outsideLinks'
import { regionOf } from '@service/defaults'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { Card } from '@vimble/packages/agent-profile/Card'
import { StyleSheet, View } from 'react-native'
import { EditScreenWrapper } from '../frame/EditScreenWrapper'
import { Screen } from '../navigation/Screen'
import { useScreenParams } from '../navigation/useAgentsNavigation'
import { type TextKey, useAgentsTranslation } from '../texts/useAgentsTranslation'
import { useAccountManager } from './useAccountManager'

/** Translations of feature names that the sections pass in English, whatever the app's language. */
const features: Partial<Record<string, TextKey>> = {
  'Social Links': 'social_links',
  'Featured Review': 'featured_review'
}

/** Names the feature that the agent's subscription package lacks, and who can offer a larger package. */
export function PackUpgradeOfferScreen() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { feature } = useScreenParams(Screen.PackUpgrade)
  const known = features[feature]
  return (
    <EditScreenWrapper header={{ title: t('upgrade_screen_title') }} style={{ gap: spacing('x4') }}>
      <Text typography="label/m">
        {feature === 'More'
          ? t('upgrade_lacks_more')
          : t('upgrade_lacks_feature', { feature: known ? t(known) : feature })}
      </Text>
      <Adviser />
    </EditScreenWrapper>
  )
}

/** Shows how to contact the agent's account manager or, without one, customer care. */
function Adviser() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const manager = useAccountManager()
  if (manager === undefined) return <ResultLoadingIndicator />

  const region = regionOf(BuildProfile.current)
  const { emails, enquiryPhones } = settings.customerCare
  const { name, email, mobile } = manager ?? {
    name: t('upgrade_customer_care'),
    email: emails[region],
    mobile: enquiryPhones[region]
  }
  return (
    <>
      <Text typography="body/s">{t(manager ? 'upgrade_ask_manager' : 'upgrade_ask_care')}</Text>
      <Card accessible={false} testID="upgrade-adviser" style={{ gap: spacing('x4') }}>
        <View style={{ gap: spacing('x1') }}>
          <Text typography="label/m">{name}</Text>
          {[mobile, email].filter(Boolean).map(contactDetail => (
            <Text key={contactDetail} typography="body/s" selectable>
              {contactDetail}
            </Text>
          ))}
        </View>
        <View style={[styles.row, { gap: spacing('x3') }]}>
          {mobile && (
            <Button size="medium" testID="upgrade-call" onPress={() => void callNumber(mobile)}>
              <Button.Text>{t('upgrade_call')}</Button.Text>
            </Button>
          )}
          {email && (
            <Button type="secondary" size="medium" testID="upgrade-write" onPress={() => void sendEmail(email)}>
              <Button.Text>{t('upgrade_write')}</Button.Text>
            </Button>
          )}
        </View>
      </Card>
    </>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } })
