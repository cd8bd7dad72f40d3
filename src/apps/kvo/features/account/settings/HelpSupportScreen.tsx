import { callNumber, openExternally, sendEmail } from '@platform/links/outsideLinks'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { tarvishUrl } from '../../../base/addresses/pageUrls'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { ItemMenu } from '../../../kit/choice/ItemMenu'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Line } from '../../../kit/Line'
import { useThrottle } from '../../../kit/press/useThrottle'
import { getContactNumber, getCustomerCareEmail } from '../../../kit/support/contacts'
import { useTheme } from '../../../kit/theme'
import { AccountManagerInfoModal } from '../../account-manager/offers'
import { Header } from './Header'

const { KvoAgent, Mail, Phone } = IconDorvelle.icons

/** Help centre and contacts. */
export const HelpSupportScreen = observer(() => {
  const { accountSettingStyle: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const throttle = useThrottle()
  const [isSheetOpen, setSheetOpen] = useState(false)
  const helpCentre = tarvishUrl(locale)
  const phone = getContactNumber()
  const email = getCustomerCareEmail()
  const closeSheet = () => setSheetOpen(false)
  return (
    <>
      <ScrollView style={styles.container}>
        {helpCentre && (
          <>
            <ItemMenu
              id="help-support-centre"
              title={formatMessage({ id: 'help_support.centre' })}
              showNextIndicator
              // Throttled, because each press would open another page.
              onPress={() => throttle(() => void openExternally(helpCentre))}
            />
            <Line />
          </>
        )}
        <Header title="help_support.contact_us" />
        <ItemMenu
          id="help-support-account-manager"
          iconName={KvoAgent}
          title={formatMessage({ id: 'account_manager.title' })}
          showNextIndicator
          onPress={() => setSheetOpen(true)}
        />
        {phone && (
          <ItemMenu id="help-support-phone" iconName={Phone} title={phone} onPress={() => void callNumber(phone)} />
        )}
        {email && (
          <ItemMenu id="help-support-email" iconName={Mail} title={email} onPress={() => void sendEmail(email)} />
        )}
      </ScrollView>
      <AccountManagerInfoModal
        isVisible={isSheetOpen}
        onClosePress={closeSheet}
        onBackButtonPress={closeSheet}
        onDismiss={closeSheet}
      />
    </>
  )
})
