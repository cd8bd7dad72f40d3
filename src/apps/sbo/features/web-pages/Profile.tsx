import { StyleSheet } from 'react-native'
import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { useAppContext } from '../../base/app-context/AppContext'
import { showAlert } from '../../base/dialogs/showAlert'
import { CrashReporter } from '../../base/services/CrashReporter'
import { leave } from '../../base/sign-in/leave'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Colors } from '../../kit/styles/Colors'
import { PageScreen } from './PageScreen'

function askToLeave() {
  const { event, eventAction, eventCategory, eventLabel, eventSource } = AnalyticsString
  Analytics.logEvent(event.navigation, {
    eventCategory: eventCategory.navigation,
    eventAction: eventAction.settings,
    eventLabel: eventLabel.logout,
    eventSource: eventSource.settings
  })
  const buttons = [
    { text: translate('yes').toUpperCase(), onPress: () => leave().catch(CrashReporter.reportHandledException) },
    { text: translate('no').toUpperCase(), style: 'cancel' as const }
  ]
  showAlert(translate('confirmation'), translate('logout_confirmation'), buttons, { cancelable: false })
}

/** The agent's profile on the site, and the way out. */
export function Profile() {
  const { profile } = useAppContext().urls
  return (
    <PageScreen
      title={translate('profile')}
      testId="profile"
      address={profile + translate('language_code')}
      screen="overview"
      headerRight={<Button title={translate('logout')} textStyle={styles.logout} onPress={askToLeave} />}
    />
  )
}

const styles = StyleSheet.create({ logout: { color: Colors.primaryBrandingColor } })
