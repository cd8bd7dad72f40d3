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
  /** The page where agents manage their verification. */
  dorvelleAccountUrl: string
  cardSize?: VerifiedAgentCardSize
  /** Explains the licence check, too. */
  showRenVerification?: boolean
  ref?: Ref<{ refresh: () => void }>
}

/** Shows an agent's verification status, or nothing until it is known. */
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

  // The data may belong to another agent, who used this phone before.
  const isSameAgent = query?.dorvelleId === agentId && query.brand === brand && query.agentCountry === agentCountry
  const key = [agentId, brand, agentCountry].join()
  const [last, setLast] = useState<{ key: string; kycData: AgentKycData }>()
  if (isSameAgent && kycData && last?.kycData !== kycData) setLast({ key, kycData })
  // Keep the last data during a reload, and if that fails.
  const displayedData = isSameAgent && !isLoading && !error ? kycData : last?.key === key ? last.kycData : null
  if (!displayedData) return null
  return (
    <View style={styles.wide}>
      <VerifiedAgentCardWithModal kycData={displayedData} {...{ cardSize, showRenVerification, dorvelleAccountUrl }} />
    </View>
  )
}

const styles = StyleSheet.create({ wide: { width: '100%' } })
