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
  const look = useStyles(StyleType.ListingPerformanceInsights)
  return (
    <View style={look.overviewExplainerCardContainer}>
      {icon}
      <View style={look.fullFlex}>
        <Text style={look.overviewExplainerModalTitle}>{title}</Text>
        <Text style={look.overviewExplainerModalInfoText}>{description}</Text>
      </View>
    </View>
  )
}
