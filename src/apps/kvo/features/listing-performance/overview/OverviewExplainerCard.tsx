import { Text } from '@vimble/packages/kelvaro'
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'

interface OverviewExplainerCardProps {
  title: string
  description: string
  icon: ReactElement
}

export function OverviewExplainerCard({ title, description, icon }: OverviewExplainerCardProps) {
  const styles = useStyles(StyleType.ListingPerformanceInsights)
  return (
    <View style={styles.overviewExplainerCardContainer}>
      {icon}
      <View style={styles.fullFlex}>
        <Text style={styles.overviewExplainerModalTitle}>{title}</Text>
        <Text style={styles.overviewExplainerModalInfoText}>{description}</Text>
      </View>
    </View>
  )
}
