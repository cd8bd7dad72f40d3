/*
 * Shows a note with a warning icon, a title and two paragraphs, the first of which names an email
 * address and a phone number. NoteContactInfo fills these into the localized text, and
 * InteractiveText then finds them again by pattern and makes them pressable. The inserted contacts
 * therefore have to keep a form that the patterns match.
 */
import { callNumber, sendEmail } from '@platform/links/outsideLinks'
import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { CustomerCareEmail } from '../../base/constants/customerCare'
import { useLocalize } from '../../base/contexts/useLocalize'
import { IconDorvelle } from '../icons/IconDorvelle'
import { getContactNumber, getCustomerCareEmail } from '../support/contacts'
import { typedPattern } from '../text/passages'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

/**
 * Matches a plus sign, two digits and two groups of four, each set off by one whitespace
 * character: "+12 3456 7890" matches, "+1234567890" doesn't. A number in another format is still
 * shown, but can't be pressed.
 */
const phoneNumber = /\+\d{2}\s\d{4}\s\d{4}/g

/** Paragraph in which customer care's email address and phone numbers can be pressed. */
export function InteractiveText({ children }: { children: string }) {
  const { noteContactInfo: styles } = useTheme()
  // An empty text renders nothing instead of an empty paragraph.
  if (!children) return null
  const parse = [
    {
      pattern: typedPattern(CustomerCareEmail.sg),
      style: [styles.description, styles.email],
      // The recipient comes from `getCustomerCareEmail()`, not from the text that was pressed.
      onPress: () => void sendEmail(getCustomerCareEmail())
    },
    {
      pattern: phoneNumber,
      style: [styles.description, styles.phone],
      // Likewise, the number to call is looked up again rather than read from the text. The empty
      // string stands in if there is none.
      onPress: () => void callNumber(getContactNumber(true) ?? '')
    }
  ]
  return (
    <Text
      type={Text.types.ParaRegular2}
      style={[styles.description, styles.paragraph]}
      isParsedText
      parsedTextProps={{ parse }}
    >
      {children}
    </Text>
  )
}

/** Tells the agent whom to contact to have a listing's postal code corrected. */
export function NoteContactInfo({ id }: { id?: string }) {
  const { noteContactInfo: styles } = useTheme()
  const { formatMessage } = useLocalize()
  // With the id "postal-code", `partId('container')` gives "postal-code-container". Without an id
  // it gives undefined, so the parts don't end up with names such as "undefined-container".
  const partId = (name: string) => id && `${id}-${name}`
  // The email is the same constant from which InteractiveText builds its pattern, so the address
  // in the text and the pattern change together.
  const contacts = { email: CustomerCareEmail.sg, phone: getContactNumber(true) }
  return (
    <View {...injectViewId(partId('container'))} style={styles.container}>
      <View {...injectViewId(partId('title-container'))} style={styles.titleContainer}>
        <View {...injectViewId(partId('header-container'))} style={styles.headerContainer}>
          <IconDorvelle
            {...injectViewId(partId('header-note-icon'))}
            name={IconDorvelle.icons.Warning1}
            style={styles.icon}
          />
          <Text id={partId('header-title')} type={Text.types.BodyBold2} numberOfLines={2} style={styles.title}>
            {formatMessage({ id: 'edit_listing.postal_code_note.title' })}
          </Text>
        </View>
      </View>
      <InteractiveText>
        {formatMessage({ id: 'edit_listing.postal_code_note.note_description_1' }, contacts)}
      </InteractiveText>
      <Text type={Text.types.ParaRegular2} style={styles.description}>
        {formatMessage({ id: 'edit_listing.postal_code_note.note_description_2' })}
      </Text>
    </View>
  )
}
