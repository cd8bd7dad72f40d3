import { ScrollView } from 'react-native'
import { ProjectInsightsSection } from '../booking/ProjectInsightsSection'
import type { ManagedSlot } from './ManagedSlot'

export const InsightsTab = ({ slotData, tabKey }: ManagedSlot) => (
  <ScrollView contentContainerStyle={{ padding: 16 }}>
    <ProjectInsightsSection slotData={slotData} tabKey={tabKey} />
  </ScrollView>
)
