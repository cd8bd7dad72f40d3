import { VerifiedAgentCardSize } from '@feature/verified-agent/card/kinds'
import type { AgentKycData } from '@service/agent-verifier/KycApi'
import { KycStatus } from '@service/agent-verifier/KycStatus'
import { examples } from '@vimble/catalogue/Examples'
import { ScrollView, View } from 'react-native'
import { VERIFIED_AGENT_PAGE } from '../../base/constants/agentVerification'
import type { Locale } from '../../base/constants/build'
import store, { type AppStore } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import { Sample } from '../examples/Sample'
import { SampleScreen } from '../examples/SampleScreen'
import { VerifiedAgentBadge } from './VerifiedAgentBadge'
import { VerifiedAgentCardWithModal } from './VerifiedAgentCardWithModal'

const storeOf = (kycData: AgentKycData): AppStore =>
  Object.create(store, { agentVerification: { value: { kycData, fetchAgentKyc: async () => kycData } } })

const states: AgentKycData[] = Object.values(KycStatus).map(status => ({ status, remainingSlots: 240 }))
const bands: AgentKycData[] = [300, 99, 0].map(remainingSlots => ({ status: KycStatus.Pending, remainingSlots }))

const Cards = ({ records, cardSize }: { records: AgentKycData[]; cardSize: VerifiedAgentCardSize }) => (
  <View style={{ gap: 12, padding: 4 }}>
    {records.map(record => (
      <StoreProvider key={`${record.status} ${record.remainingSlots}`} value={storeOf(record)}>
        <VerifiedAgentCardWithModal cardSize={cardSize} pageTitle={VERIFIED_AGENT_PAGE.ListingManagement} />
      </StoreProvider>
    ))}
  </View>
)

const inEveryState = (locale: Locale) => (
  <SampleScreen locale={locale}>
    <ScrollView>
      <Cards records={states} cardSize={VerifiedAgentCardSize.Large} />
    </ScrollView>
  </SampleScreen>
)

export default examples('Kit: verified agent', { kelvaro: { VerifiedAgentBadge } }, () => ({
  Badge: (
    <Sample>
      <VerifiedAgentBadge />
    </Sample>
  ),
  'Badge in Thai': (
    <Sample locale="th">
      <VerifiedAgentBadge />
    </Sample>
  ),
  'Cards in every state': inEveryState('en'),
  'Cards in Thai': inEveryState('th'),
  'Small cards, by the places left': (
    <SampleScreen height={420}>
      <Cards records={bands} cardSize={VerifiedAgentCardSize.Small} />
    </SampleScreen>
  )
}))
