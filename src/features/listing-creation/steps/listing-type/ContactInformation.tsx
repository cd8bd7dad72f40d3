import { Divider, Text, useVimble } from '@vimble/packages/listing-creation'
import { View } from 'react-native'
import { emailAddresses, phoneNumber } from '../../draft/contactTexts'
import {
  setListerEmailActionAtom,
  setListerLineIdActionAtom,
  setListerMobileActionAtom,
  setListerNameActionAtom,
  setListerPhoneActionAtom,
  validateListerEmailResultAtom,
  validateListerMobileResultAtom,
  validateListerNameResultAtom,
  validateListerPhoneResultAtom
} from '../../fields/listing-type/listerAtoms'
import { listingTypeUIAtom } from '../../fields/listing-type/listingTypeUIAtom'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { useTexts } from '../../texts/useTexts'
import { ContactField } from './ContactField'
import { LicenseField } from './LicenseField'

function Contacts() {
  const isOptional = useAtomProperty(listingTypeUIAtom, 'isListerContactsOptional')
  const hasLine = useAtomProperty(listingTypeUIAtom, 'isLINEVisible')
  return (
    <>
      <ContactField
        contact="listerName"
        label="lister_name"
        testID="test-lister-name"
        setAtom={setListerNameActionAtom}
        validationResultAtom={validateListerNameResultAtom}
        isOptional={isOptional}
        isDisabled={useAtomProperty(listingTypeUIAtom, 'isListerNameDisabled')}
      />
      <ContactField
        contact="listerMobile"
        label="lister_mobile"
        testID="test-lister-mobile"
        setAtom={setListerMobileActionAtom}
        validationResultAtom={validateListerMobileResultAtom}
        errorText="lister_mobile_error"
        clean={phoneNumber}
        isOptional={isOptional}
        inputMode="tel"
      />
      <ContactField
        contact="listerPhone"
        label="lister_phone"
        testID="test-lister-phone"
        setAtom={setListerPhoneActionAtom}
        validationResultAtom={validateListerPhoneResultAtom}
        errorText="lister_mobile_error"
        clean={phoneNumber}
        isOptional
        inputMode="tel"
      />
      <ContactField
        contact="listerEmail"
        label="lister_email"
        testID="test-lister-email"
        setAtom={setListerEmailActionAtom}
        validationResultAtom={validateListerEmailResultAtom}
        errorText="lister_email_error"
        clean={emailAddresses}
        caption="lister_email_caption"
        isOptional={isOptional}
        inputMode="email"
        autoCapitalize="none"
        multiline
      />
      {hasLine && (
        <ContactField
          contact="listerLINEId"
          label="lister_line"
          testID="test-lister-line"
          setAtom={setListerLineIdActionAtom}
          isOptional
          autoCapitalize="none"
        />
      )}
    </>
  )
}

function ContactSection() {
  const t = useTexts()
  const { spacing } = useVimble()
  const hasLicense = useAtomProperty(listingTypeUIAtom, 'isLicenseVisible')
  const hasContacts = useAtomProperty(listingTypeUIAtom, 'isListerInfoVisible')
  return (
    <>
      <Divider style={{ marginVertical: spacing('x6') }} />
      <View testID="test-contact-information" style={{ gap: spacing('x5') }}>
        <Text typography="label/l" role="heading">
          {t('contact_information')}
        </Text>
        {hasLicense && <LicenseField />}
        {hasContacts && <Contacts />}
      </View>
    </>
  )
}

export const ContactInformation = () =>
  useAtomProperty(listingTypeUIAtom, 'isContactInformationVisible') ? <ContactSection /> : null
