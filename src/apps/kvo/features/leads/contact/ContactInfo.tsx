import { useNavigation } from '@react-navigation/native'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import { LEADS_DETAIL } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { getLeadTitle } from '../model/getLeadTitle'
import { ContactInfoCtaAnalyticType } from '../model/leadEnums'
import { ContactAction } from './ContactAction'
import type { ContactableLead } from './useContactHandlers'

export interface ContactInfoProps extends ContactableLead {
  /** Where the component is shown: "Dashboard" on the home screen, undefined in the Leads tab. */
  source?: string
  closeModal: () => void
  onContacted?: () => void
}

/** Shows the contact buttons and the enquirer's name. Pressing the name opens the lead. */
export function ContactInfo({ source, closeModal, ...lead }: ContactInfoProps) {
  const { spacing, color } = useVimble()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const open = () => {
    closeModal()
    navigation.navigate(LEADS_DETAIL, { leadId: lead.leadId, origin: 'Quick Contact' })
  }
  const { Dashboard, LeadMainPage } = ContactInfoCtaAnalyticType
  return (
    <View style={{ marginVertical: spacing('x2') }}>
      <Text typography="caption/s">{formatMessage({ id: 'leads.lead' })}</Text>
      <Touchable
        id="contact-info-open"
        style={[styles.row, { marginTop: spacing('x2'), marginBottom: spacing('x5') }]}
        onPress={open}
      >
        <Text typography="body/s" style={[styles.name, { marginRight: spacing('x4') }]}>
          {getLeadTitle(lead) ?? formatMessage({ id: 'leads.unnamed' })}
        </Text>
        <IconDorvelle
          name={IconDorvelle.icons.ChevronRight}
          style={{ fontSize: 12, color: color('icon/active/primary') }}
        />
      </Touchable>
      <ContactAction data={lead} leadAnalyticType={source === 'Dashboard' ? Dashboard : LeadMainPage} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flex: 1 }
})
