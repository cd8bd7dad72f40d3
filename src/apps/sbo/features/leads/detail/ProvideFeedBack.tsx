import { openExternally } from '@platform/links/outsideLinks'
import { StyleSheet, View } from 'react-native'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { useAppContext } from '../../../base/app-context/AppContext'
import { translate } from '../../../base/texts/translate'
import { Icon } from '../../../kit/icons/Icon'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'

/** Links to a survey about the leads. */
export function ProvideFeedBack() {
  const { leadSurvey } = useAppContext().urls
  const { sendEvent } = useLeadManagementAnalytics()
  const open = async () => {
    if (!(await openExternally(leadSurvey))) return
    AnalyticsTracks.clickFeedbackTrack()
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_DETAILS_OTHER_CTA, { other_cta: 'Feedback' })
  }
  return (
    <View style={styles.box}>
      <Icon iconName="Information" style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.text}>{translate('lead_management_love_to_hear')}</Text>
        <Touchable role="link" onPress={() => void open()} style={styles.link}>
          <Text style={styles.linkText}>{translate('lead_management_feedback')}</Text>
          <Icon iconName="chevron_right" style={styles.chevron} />
        </Touchable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    marginVertical: 16,
    paddingHorizontal: 12,
    paddingTop: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightBorderColor
  },
  icon: { fontSize: 24, color: Colors.badgeGray },
  texts: { flex: 1 },
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  linkText: { ...Fonts.weight500_14, color: Colors.primaryBrandingColor },
  chevron: { fontSize: 20, color: Colors.primaryBrandingColor }
})
