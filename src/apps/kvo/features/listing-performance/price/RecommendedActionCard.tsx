import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { View } from 'react-native'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

interface RecommendedActionCardProps {
  title: string
  description: string
  buttonText: string
  onPress: () => void
}

export function RecommendedActionCard({ title, description, buttonText, onPress }: RecommendedActionCardProps) {
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  return (
    <View style={styles.recommendedActionCardContainer}>
      <View style={styles.recommendedActionCardContainerTitle}>
        <View style={styles.exclamationCircleContainer}>
          <Icon icon={ErrorWarningAlertFill} width={16} height={16} color="fill/warning/primary" />
        </View>
        <Text style={styles.recommendedActionCardTitleText}>{title}</Text>
      </View>
      <Text style={styles.recommendedActionSubtitleText}>{description}</Text>
      <Button small type="secondary" role="button" testID="recommended-action" onPress={onPress}>
        <Button.Text style={styles.recommendedActionCardButtonText}>{buttonText}</Button.Text>
      </Button>
    </View>
  )
}
