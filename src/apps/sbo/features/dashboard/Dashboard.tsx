import { fetchVerifiedAgent } from '@feature/verified-agent/fetchVerifiedAgent'
import { late } from '@vimble/foundation/late'
import { ScrollView, StyleSheet } from 'react-native'
import { useAppContext } from '../../base/app-context/AppContext'
import { useUser } from '../../stores/user/useUser'
import { useOnBoarding } from './onboarding/useOnBoarding'

const VerifiedAgent = late(fetchVerifiedAgent, undefined, { isUnseen: true })
const OnBoarding = late(async () => (await import('./onboarding/OnBoarding')).OnBoarding, undefined, {
  isUnseen: true
})

export function Dashboard() {
  const { user } = useUser()
  const { dorvelleAccountUrl } = useAppContext().urls
  const { isVisible, close } = useOnBoarding()
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <VerifiedAgent agentId={String(user?.id ?? '')} brand="sbo" agentCountry="Malaysia" {...{ dorvelleAccountUrl }} />
      {isVisible ? <OnBoarding onClose={close} /> : null}
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { padding: 16 } })
