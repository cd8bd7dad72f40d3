import { ScrollView, StyleSheet } from 'react-native'
import { LoadingSection } from '../../../kit/progress/LoadingSection'
import type { Lead } from '../../../stores/leads/Lead'
import { GenericErrorView } from '../GenericErrorView'
import { ContactActionButtons } from './ContactActionButtons'
import { EnquirerDetails } from './EnquirerDetails'
import { EnquiryDetails } from './EnquiryDetails'
import { InterestHistory } from './InterestHistory'
import { LeadInsights } from './LeadInsights'
import { LeadQualityType } from './LeadQualityType'
import { ProvideFeedBack } from './ProvideFeedBack'

interface LeadDetailsProps {
  lead?: Lead
  hasFailed: boolean
  retry: () => void
}

/** Content of the details screen, or its loading or error state. */
export function LeadDetails({ lead, hasFailed, retry }: LeadDetailsProps) {
  if (!lead) return hasFailed ? <GenericErrorView retry={retry} /> : <LoadingSection />
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <EnquirerDetails lead={lead} />
        <LeadQualityType lead={lead} />
        <EnquiryDetails lead={lead} />
        <LeadInsights lead={lead} />
        <InterestHistory lead={lead} />
        <ProvideFeedBack />
      </ScrollView>
      <ContactActionButtons lead={lead} />
    </>
  )
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16 } })
