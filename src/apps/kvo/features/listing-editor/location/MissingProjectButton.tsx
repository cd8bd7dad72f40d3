import { DeeplinkLine, DeeplinkWhatsapp, ExternalApps } from '@platform/links/chatApps'
import { COUNTRY } from '../../../base/constants/build'
import { WHATSAPP_NUMBER_TECHNICAL_ASSISTANCE } from '../../../base/constants/customerCare'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { LINE_ID_TECHNICAL_ASSISTANCE, MISSING_PROPERTY_CONTACT_INFO } from './markets'

const phone = WHATSAPP_NUMBER_TECHNICAL_ASSISTANCE[COUNTRY.toUpperCase() as 'SG' | 'MY' | 'TH']

/** Opens a chat with customer support, to report a missing project. Hidden in markets without such a chat. */
export function MissingProjectButton() {
  const { formatMessage } = useLocalize()
  const { missingProjectButton: styles } = useTheme()
  if (!MISSING_PROPERTY_CONTACT_INFO) return null
  const openChat = () => {
    const message = encodeURIComponent(formatMessage({ id: 'edit_listings.tips.whatsapp_message' }))
    if (MISSING_PROPERTY_CONTACT_INFO === ExternalApps.Whatsapp) void DeeplinkWhatsapp.link({ phone, message })
    else void DeeplinkLine.link({ lineId: LINE_ID_TECHNICAL_ASSISTANCE })
  }
  return (
    <Touchable id="missing-project-cta" style={styles.container} hitSlop={8} onPress={openChat}>
      <Text id="missing-property-link" type={Text.types.Button} style={styles.title}>
        {`${formatMessage({ id: 'edit_listings.tips.missing_project_link' })} `}
        <IconDorvelle name={IconDorvelle.icons.ArrowRight} style={styles.rightIcon} />
      </Text>
    </Touchable>
  )
}
