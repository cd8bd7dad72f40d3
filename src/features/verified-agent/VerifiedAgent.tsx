import type { AgentKycData } from '@service/agent-verifier/KycApi'
import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { VerifiedAgentCardSize } from './card/kinds'
import { useVerifiedAgent } from './data/useVerifiedAgent'
import { VerifiedAgentCardWithModal } from './VerifiedAgentCardWithModal'

interface VerifiedAgentProps {
  agentId: string
  brand: string
  agentCountry: string
  /** URL of the page where agents manage their verification. */
  dorvelleAccountUrl: string
  cardSize?: VerifiedAgentCardSize
  /** Whether the bottom sheet also explains the check of the agent's licence. */
  showRenVerification?: boolean
  ref?: Ref<{ refresh: () => void }>
}

/** Card with an agent's verification status. Renders nothing until the status has loaded. */
export function VerifiedAgent({
  agentId,
  brand,
  agentCountry,
  dorvelleAccountUrl,
  cardSize = VerifiedAgentCardSize.Large,
  showRenVerification = false,
  ref
}: VerifiedAgentProps) {
  const { query, kycData, isLoading, error, fetchKycData } = useVerifiedAgent()
  const refresh = () => fetchKycData({ dorvelleId: agentId, brand, agentCountry })
  useImperativeHandle(ref, () => ({ refresh }))

  useEffect(() => {
    if (agentId && brand && agentCountry) fetchKycData({ dorvelleId: agentId, brand, agentCountry })
  }, [agentId, brand, agentCountry, fetchKycData])

  // The stored data may belong to another agent who used this phone before.
  const isSameAgent = query?.dorvelleId === agentId && query.brand === brand && query.agentCountry === agentCountry
  const key = [agentId, brand, agentCountry].join()
  const [last, setLast] = useState<{ key: string; kycData: AgentKycData }>()
  if (isSameAgent && kycData && last?.kycData !== kycData) setLast({ key, kycData })
  // During a reload, or if it fails, keep showing the last data.
  const displayedData = isSameAgent && !isLoading && !error ? kycData : last?.key === key ? last.kycData : null
  if (!displayedData) return null
  return (
    <View style={styles.wide}>
      <VerifiedAgentCardWithModal kycData={displayedData} {...{ cardSize, showRenVerification, dorvelleAccountUrl }} />
    </View>
  )
}

const styles = StyleSheet.create({ wide: { width: '100%' } })
