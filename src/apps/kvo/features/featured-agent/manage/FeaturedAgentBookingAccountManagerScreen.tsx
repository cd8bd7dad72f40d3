import { formatPhoneNumber } from '@core/phone-numbers/formatPhoneNumber'
import { DeeplinkWhatsapp } from '@platform/links/chatApps'
import { callNumber } from '@platform/links/outsideLinks'
import { useNavigation, useRoute } from '@react-navigation/native'
import type { AccountManager, Contact } from '@service/billing-selfserve/BillingSelfserveApi'
import { managerOf } from '@service/billing-selfserve/managerOf'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { contactAccountManagerUrl } from '../../../base/addresses/pageUrls'
import { COUNTRY } from '../../../base/constants/build'
import { type FEATURED_AGENT_ACCOUNT_MANAGER, MODAL_WEB_VIEW, WEB_VIEW } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { Button } from '../../../kit/button/Button'
import { BackButton } from '../../../kit/header/BackButton'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Loader } from '../../../kit/Loader'
import { getContactNumber, getCustomerCareEmail } from '../../../kit/support/contacts'
import { Text } from '../../../kit/text/Text'
import { Colors, useTheme } from '../../../kit/theme'
import { isSGConfig } from '../../../stores/featured-agent/tabs'
import { useStore } from '../../../stores/StoreProvider'

/** Returns the agent's account manager. Undefined while loading, and null if there is none. */
function useAccountManager() {
  const { accountManager } = useStore()
  const [details, setDetails] = useState<Contact | null>()
  useEffect(() => {
    let isOpen = true
    const show = (manager: AccountManager | null) => isOpen && setDetails(managerOf(manager))
    // After a failure, show the general contact instead.
    accountManager.fetchAccountManagerDetails().then(show, () => show(null))
    return () => {
      isOpen = false
    }
  }, [accountManager])
  return details
}

const renderContactInfoRow = (title: string, description: string | null | undefined) =>
  description ? (
    <View key={title}>
      <Text id="title" type={Text.types.Caption}>
        {title}
      </Text>
      <Text id="description" selectable>
        {description}
      </Text>
    </View>
  ) : null

/** Bottom sheet with the contact for buying more prime credits. */
export function FeaturedAgentBookingAccountManagerScreen() {
  const { contactDescription } = useRoute<ScreenRoute<typeof FEATURED_AGENT_ACCOUNT_MANAGER>>().params ?? {}
  const navigation = useNavigation<ScreenNavigation>()
  const { colors } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const manager = useAccountManager()
  const generalNumber = getContactNumber(true) ?? ''
  const headerTitle = formatMessage({ id: 'featured_agent.booking.account_manager_header_title' })
  const textWithNumber = (action: 'whatsapp' | 'call', number: string) =>
    formatMessage({ id: `featured_agent.booking.${action}_title` }, { number })

  const handleContactAccountManagerPress = () => {
    if (!isSGConfig) return void callNumber(generalNumber)
    // Close the bottom sheet first: on iOS, it would cover the web page.
    navigation.goBack()
    const page = { headerTitle, uri: contactAccountManagerUrl(locale) ?? '', useDefaultUserAgent: true }
    navigation.navigate(contactDescription ? MODAL_WEB_VIEW : WEB_VIEW, page)
  }

  const renderContactInfo = () => {
    if (manager === undefined) return <Loader />
    const kind = manager ? 'contact' : 'no'
    const description =
      contactDescription ?? formatMessage({ id: `featured_agent.booking.${kind}_account_manager_description` })
    if (!manager) {
      return (
        <>
          <Text>{description}</Text>
          {!isSGConfig && renderContactInfoRow('Email', getCustomerCareEmail())}
          <Button
            id="general-contact-button"
            size={Button.sizes.Large}
            icon={isSGConfig ? undefined : { name: IconDorvelle.icons.Phone }}
            title={{
              name: isSGConfig
                ? formatMessage({ id: 'contact_account_manager' })
                : textWithNumber('call', generalNumber)
            }}
            onPress={handleContactAccountManagerPress}
          />
        </>
      )
    }
    const { name, email, mobile } = manager
    return (
      <>
        <Text>{description}</Text>
        {renderContactInfoRow('Name', name)}
        {renderContactInfoRow('Email', email)}
        {mobile ? (
          <>
            <Button
              id="whatsapp-button"
              type={Button.types.BorderedBasic}
              size={Button.sizes.Large}
              icon={{ name: IconDorvelle.icons.Whatsapp }}
              title={{ name: textWithNumber('whatsapp', mobile) }}
              onPress={() => void DeeplinkWhatsapp.link({ message: '', phone: formatPhoneNumber(mobile, COUNTRY) })}
            />
            <Button
              id="call-button"
              size={Button.sizes.Large}
              icon={{ name: IconDorvelle.icons.Phone }}
              title={{ name: textWithNumber('call', mobile) }}
              onPress={() => void callNumber(mobile)}
            />
          </>
        ) : null}
      </>
    )
  }
  return (
    <View style={styles.screen}>
      <Pressable
        style={[StyleSheet.absoluteFill, styles.ground]}
        accessible={false}
        tabIndex={-1}
        onPress={() => navigation.goBack()}
      />
      <View style={[styles.sheet, { backgroundColor: colors.surface, paddingBottom: bottom + 16 }]}>
        <View style={styles.header}>
          <Text role="heading" type={Text.types.SubHeading} style={styles.title}>
            {headerTitle}
          </Text>
          <BackButton id="account-manager-close" icon={IconDorvelle.icons.Close} />
        </View>
        {renderContactInfo()}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  ground: { backgroundColor: Colors.black50 },
  sheet: { rowGap: 12, paddingHorizontal: 16, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  header: { flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  title: { flex: 1 }
})
