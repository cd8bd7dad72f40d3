import { callNumber, sendEmail } from '@platform/links/outsideLinks'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Icon } from '../../kit/icons/Icon'
import { Image } from '../../kit/images/Image'
import { Touchable } from '../../kit/press/Touchable'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import type { AccountManager as Manager } from '../../stores/credits/Inventory'

interface ContactLinkProps {
  icon: 'email' | 'phone'
  text?: string
  label?: string
  onPress: (text: string) => unknown
}

function ContactLink({ icon, text, label, onPress }: ContactLinkProps) {
  if (!text) return null
  return (
    <Touchable role="link" hitSlop={4} onPress={() => onPress(text)} style={styles.way}>
      <Icon iconName={icon} style={styles.icon} />
      <Text style={styles.link}>{text}</Text>
      {label ? <Text style={styles.label}>{label}</Text> : null}
    </Touchable>
  )
}

const numberOf = (phone?: NonNullable<Manager['contact']>['primaryPhone']) =>
  phone?.number ? [phone.phoneCodeReference?.label, phone.number].filter(Boolean).join(' ') : undefined

/** Contact details of the agent's account manager. */
export function AccountManager({ accountManager }: { accountManager?: Manager | null }) {
  if (!accountManager) return null
  const { avatar, displayName, email, contact } = accountManager
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {translate('account_manager')}
      </Text>
      <View style={styles.row}>
        {avatar ? <Image source={avatar} style={styles.avatar} /> : null}
        <View style={styles.column}>
          <Text style={styles.name}>{displayName}</Text>
          <ContactLink icon="email" text={email ?? undefined} onPress={sendEmail} />
          <ContactLink icon="email" text={contact?.agentEmail ?? undefined} onPress={sendEmail} />
          <ContactLink
            icon="phone"
            text={numberOf(contact?.primaryPhone)}
            label={translate('main_phone')}
            onPress={callNumber}
          />
          <ContactLink
            icon="phone"
            text={numberOf(contact?.didPhone)}
            label={translate('direct_phone')}
            onPress={callNumber}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { ...Fonts.weight700_18, color: Colors.text },
  // Wraps on small phones, so that long addresses fit.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  avatar: { width: 64, height: 64, borderRadius: 32 },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: 230, gap: 4 },
  name: { ...Fonts.weight500_16, color: Colors.text },
  way: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, minHeight: 28 },
  icon: { fontSize: 18, color: Colors.tintColor },
  link: { ...Fonts.weight300_14, flexShrink: 1, minWidth: 0, color: Colors.tintColor },
  label: { ...Fonts.weight300_12, color: Colors.text02 }
})
