import { useNavigation } from '@react-navigation/native'
import { LISTING_VIEW_LEADS_CLICK } from '../../../base/analytics/listingEvents'
import { LEADS } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { CardButton } from './CardButton'

interface ViewLeadsBtnProps {
  listingId: number
  totalLeads?: number
  unreadLeads?: number
}

export function ViewLeadsBtn({ listingId, totalLeads = 1, unreadLeads = 1 }: ViewLeadsBtnProps) {
  const { listingCard: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { leadManagementAnalytics } = useAnalytics()
  const navigation = useNavigation<ScreenNavigation>()

  const open = () => {
    leadManagementAnalytics.sendAnalytics(LISTING_VIEW_LEADS_CLICK, {
      eventData: {
        ViewOriginPageType: 'My Listings Page',
        has_listing_unread_leads: unreadLeads !== 0,
        listing_total_leads: totalLeads,
        listing_unread_leads: unreadLeads,
        listing_id: String(listingId)
      }
    })
    navigation.navigate(LEADS, { listingId: String(listingId), timestamp: Date.now() })
  }
  return (
    <CardButton id="view-leads-button" onPress={open}>
      <Text type={Text.types.Button2} numberOfLines={1} style={styles.buttonText}>
        {unreadLeads > 0
          ? formatMessage(
              { id: localeSingularOrMultiple('listings.unread_lead', unreadLeads) },
              { amount: unreadLeads }
            )
          : formatMessage({ id: 'listings.view_leads' })}
      </Text>
      <IconDorvelle name={IconDorvelle.icons.ChevronRight} style={styles.smallIcon} />
    </CardButton>
  )
}
