import { settings } from '@platform/build/settings'
import { sendEmail } from '@platform/links/outsideLinks'
import { StyleSheet, View } from 'react-native'
import { signOutAndRestart } from '../../base/sign-in/signOutAndRestart'
import { translate } from '../../base/texts/translate'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

type ExpiredAccountProps =
  | { triggerForceLogout?: true }
  /** For agents who are already signed out: shows a back button instead of "Log out". */
  | { triggerForceLogout: false; onPressBack: () => void }

/** Replaces a screen's content if the agent's subscription has expired. */
export const ExpiredAccount = (props: ExpiredAccountProps) => (
  <View role="alert" style={styles.column}>
    <Icon iconName="subscriptions" style={styles.icon} />
    <Text style={styles.title}>{translate('expired_account_title')}</Text>
    <Text style={styles.description}>{translate('expired_account_description')}</Text>
    <Text selectable style={styles.description}>
      {settings.sembrioCare.email}
    </Text>
    <Button.Contained
      title={translate('write_to_us')}
      onPress={() => sendEmail(settings.sembrioCare.email)}
      style={styles.button}
    />
    {props.triggerForceLogout === false ? (
      <Button.Outlined title={translate('back')} onPress={props.onPressBack} style={styles.button} />
    ) : (
      <Button.Outlined title={translate('log_out')} onPress={signOutAndRestart} style={styles.button} />
    )}
  </View>
)

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: Colors.white
  },
  icon: { fontSize: 64, color: Colors.primaryBrandingColor },
  title: { ...Fonts.weight500_20, textAlign: 'center', color: Colors.text },
  description: { ...Fonts.weight300_16, lineHeight: 24, textAlign: 'center', color: Colors.text02 },
  button: { width: '100%', maxWidth: 320 }
})
