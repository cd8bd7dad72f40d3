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
  const look = useStyles(StyleType.ListingPerformanceInsights)
  return (
    <View style={look.recommendedActionCardContainer}>
      <View style={look.recommendedActionCardContainerTitle}>
        <View style={look.exclamationCircleContainer}>
          <Icon icon={ErrorWarningAlertFill} width={16} height={16} color="fill/warning/primary" />
        </View>
        <Text style={look.recommendedActionCardTitleText}>{title}</Text>
      </View>
      <Text style={look.recommendedActionSubtitleText}>{description}</Text>
      <Button small type="secondary" role="button" testID="recommended-action" onPress={onPress}>
        <Button.Text style={look.recommendedActionCardButtonText}>{buttonText}</Button.Text>
      </Button>
    </View>
  )
}
