import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { Divider, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { leadSurveyUrl } from '../../../base/addresses/pageUrls'
import { LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../../../base/analytics/leadEvents'
import { WEB_VIEW } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { ThumbsUp } from '../../../kit/icons/ThumbsUp'
import { useStore } from '../../../stores/StoreProvider'
import { LeadDetailsOtherCta } from '../model/leadEnums'
import { HEADER_MAX_HEIGHT } from './headerHeights'
import { TextButton } from './TextButton'
import { useLeadDetailsAnalyticsData } from './useLeadDetailsAnalyticsData'

/** Link to a feedback survey, and a disclaimer, at the end of the lead details. */
export const LeadFeedback = observer(() => {
  const { data: lead } = useStore().leadsDetailService
  const { spacing } = useVimble()
  const { formatMessage, locale } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { sendAnalytics } = useLeadDetailsAnalyticsData()
  if (!lead) return null

  const headerTitle = formatMessage({ id: 'lead.lead_feedback.title' })
  const openSurvey = () => {
    navigation.navigate(WEB_VIEW, { headerTitle, uri: leadSurveyUrl(locale) ?? '' })
    sendAnalytics(LEAD_MANAGEMENT_DETAILS_OTHER_CTA, { title: LeadDetailsOtherCta.Feedback, otherCTA: true })
  }
  return (
    <>
      <View style={{ gap: spacing('x2') }}>
        <Text {...injectViewId('lead-feedback-title')} typography="body/xs">
          {formatMessage({ id: 'lead.lead_feedback' })}
        </Text>
        <TextButton id="lead-feedback-share-feedback-CTA" text={headerTitle} icon={<ThumbsUp />} onPress={openSurvey} />
      </View>
      <Divider />
      <View style={{ gap: spacing('x1'), marginBottom: HEADER_MAX_HEIGHT }}>
        <Text {...injectViewId('lead-disclaimer-title')} typography="caption/s">
          {formatMessage({ id: 'lead.details.disclaimer' })}
        </Text>
        <Text {...injectViewId('lead-disclaimer-desc')} typography="caption/xs" color="text/active/secondary">
          {formatMessage({ id: 'lead.details.disclaimer.desc' })}
        </Text>
      </View>
    </>
  )
})
