import { callNumber, sendEmail } from '@platform/links/outsideLinks'
import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { type GlyphName, IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Touchable } from '../../kit/press/Touchable'
import { getContactNumber, getCustomerCareEmail } from '../../kit/support/contacts'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'

const { Clock, Mail, Phone } = IconDorvelle.icons

/** Contacts for problems with a payment. */
export function CustomerCareInfo() {
  const { buyAdCredits: styles, customerCareInfoStyle: row } = useTheme()
  const { formatMessage } = useLocalize()
  const phone = getContactNumber(true)
  const email = getCustomerCareEmail()
  const contactRow = (id: string, icon: GlyphName, text: string, onPress: () => unknown) => (
    <Touchable id={id} role="link" style={styles.contact} onPress={onPress}>
      <IconDorvelle name={icon} style={row.icon} />
      <Text type={Text.types.BodyRegular2} style={row.link}>
        {text}
      </Text>
    </Touchable>
  )
  return (
    <View {...injectViewId('customer-care-info')} style={styles.section}>
      <Text role="heading" type={Text.types.BodyBold1}>
        {formatMessage({ id: 'customer_care_info.title' })}
      </Text>
      <Text type={Text.types.BodyRegular2} style={styles.hint}>
        {formatMessage({ id: 'customer_care_info.desc' })}
      </Text>
      {phone ? contactRow('customer-care-phone', Phone, phone, () => callNumber(phone)) : null}
      {contactRow('customer-care-email', Mail, email, () => sendEmail(email))}
      <View style={styles.contact}>
        <IconDorvelle name={Clock} style={row.icon} />
        <Text type={Text.types.BodyRegular2} style={styles.texts}>
          {formatMessage({ id: 'customer_care_info.working_hour' })}
        </Text>
      </View>
    </View>
  )
}
