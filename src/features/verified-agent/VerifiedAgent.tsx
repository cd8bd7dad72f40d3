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
  /** Where agents see to their verification. */
  dorvelleAccountUrl: string
  cardSize?: VerifiedAgentCardSize
  /** Tells of the licence, too. */
  showRenVerification?: boolean
  ref?: Ref<{ refresh: () => void }>
}

/** How far an agent is verified. It takes no room until that is known. */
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

  // The record may still be that of whoever used the phone before.
  const isOwn = query?.dorvelleId === agentId && query.brand === brand && query.agentCountry === agentCountry
  const key = [agentId, brand, agentCountry].join()
  const [last, setLast] = useState<{ key: string; kycData: AgentKycData }>()
  if (isOwn && kycData && last?.kycData !== kycData) setLast({ key, kycData })
  // What is known stays while it is read again, and where that fails.
  const shown = isOwn && !isLoading && !error ? kycData : last?.key === key ? last.kycData : null
  if (!shown) return null
  return (
    <View style={styles.wide}>
      <VerifiedAgentCardWithModal kycData={shown} {...{ cardSize, showRenVerification, dorvelleAccountUrl }} />
    </View>
  )
}

const styles = StyleSheet.create({ wide: { width: '100%' } })
