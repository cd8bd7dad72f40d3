import { StyleSheet } from 'react-native'
import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { useAppContext } from '../../base/app-context/AppContext'
import { confirmSignOut } from '../../base/sign-in/confirmSignOut'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Colors } from '../../kit/styles/Colors'
import { PageScreen } from './PageScreen'

function logOut() {
  const { event, eventAction, eventCategory, eventLabel, eventSource } = AnalyticsString
  Analytics.logEvent(event.navigation, {
    eventCategory: eventCategory.navigation,
    eventAction: eventAction.settings,
    eventLabel: eventLabel.logout,
    eventSource: eventSource.settings
  })
  confirmSignOut()
}

/** The agent's profile on the website, with a logout button. */
export function Profile() {
  const { profile } = useAppContext().urls
  return (
    <PageScreen
      title={translate('profile')}
      testId="profile"
      address={profile + translate('language_code')}
      screen="overview"
      headerRight={<Button title={translate('logout')} textStyle={styles.logout} onPress={logOut} />}
    />
  )
}

const styles = StyleSheet.create({ logout: { color: Colors.primaryBrandingColor } })
