import { StyleSheet, View } from 'react-native'
import { confirmSignOut } from '../../base/sign-in/confirmSignOut'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { ErrorView } from '../../kit/message/ErrorView'
import { Colors } from '../../kit/styles/Colors'

/** Shown if the agent is signed in, but the app couldn't load their data. They can retry or log out. */
export const StartFailed = ({ retry }: { retry: () => void }) => (
  <View style={styles.page}>
    <ErrorView title={translate('error_title')} actionLabel={translate('try_again')} action={retry} showSupportId />
    <Button title={translate('log_out')} textStyle={styles.logOut} onPress={confirmSignOut} style={styles.button} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  button: { alignSelf: 'center', marginBottom: 32 },
  logOut: { color: Colors.primaryBrandingColor }
})
