import { fetchVerifiedAgent } from '@feature/verified-agent/fetchVerifiedAgent'
import { late } from '@vimble/foundation/late'
import { ScrollView, StyleSheet } from 'react-native'
import { useAppContext } from '../../base/app-context/AppContext'
import { useUser } from '../../stores/user/useUser'

const VerifiedAgent = late(fetchVerifiedAgent)

export function Dashboard() {
  const { user } = useUser()
  const { dorvelleAccountUrl } = useAppContext().urls
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <VerifiedAgent agentId={String(user?.id ?? '')} brand="sbo" agentCountry="Malaysia" {...{ dorvelleAccountUrl }} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ page: { padding: 16 } })
