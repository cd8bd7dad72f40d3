import { injectViewId } from '@platform/react/injectViewId'
import { View } from 'react-native'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface SubmissionStatusReportProps {
  isSubmitted?: boolean
  title?: string
  description?: string
}

/** Shows whether a reply or appeal was sent. */
export function SubmissionStatusReport({
  isSubmitted = false,
  title = '',
  description = ''
}: SubmissionStatusReportProps) {
  const { agentRatingReviewStatusReport: styles } = useTheme()
  const icon = IconDorvelle.icons[isSubmitted ? 'CheckCircled' : 'KvoSystemWarning']
  return (
    <View role="alert" style={[styles.container, { flexGrow: 0 }]}>
      <IconDorvelle
        {...injectViewId(`agent-rating-review-status-report-icon-${icon}`)}
        name={icon}
        style={isSubmitted ? styles.successIcon : styles.failureIcon}
      />
      <Text id="agent-rating-review-status-report-title" type={Text.types.H3} style={styles.title}>
        {title}
      </Text>
      <Text id="agent-rating-review-status-report-description" style={styles.description}>
        {description}
      </Text>
    </View>
  )
}
