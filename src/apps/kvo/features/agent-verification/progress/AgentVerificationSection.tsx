import { kycStatusToCardTypeMap as cardTypes } from '@feature/verified-agent/card/kinds'
import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { openExternallyOnceKnown } from '@platform/links/outsideLinks'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { KycStatus } from '@service/agent-verifier/KycStatus'
import { observer } from 'mobx-react-lite'
import { useCallback, useRef, useState } from 'react'
import { View } from 'react-native'
import { VERIFIED_AGENT } from '../../../base/constants/screenNames'
import { useGlobalAlertVimble } from '../../../base/contexts/useGlobalAlertVimble'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { withLoader } from '../../../base/network/runRequest'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { Text } from '../../../kit/text/Text'
import { useStore } from '../../../stores/StoreProvider'
import { AgentVerificationProgressSection } from './AgentVerificationProgressSection'
import { kycStatusToCardTypeMap } from './kycStatusToCardTypeMap'

const unverifiedStatuses: readonly KycStatus[] = [KycStatus.Pending, KycStatus.KycInProgress, KycStatus.KycRejected]

/** Shows the agent's progress towards the verified badge, and the next step. */
export const AgentVerificationSection = observer(() => {
  const { agentVerification: verification, features } = useStore()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const alert = useGlobalAlertVimble()
  const [hasLoadFailed, setLoadFailed] = useState(false)
  const isStarting = useRef(false)
  const isEnabled = features.data['verified-agents-apps'] === true

  const load = useCallback(async () => {
    if (!isEnabled) return
    setLoadFailed(false)
    setLoadFailed((await verification.fetchAgentKyc()) === null)
  }, [verification, isEnabled])
  // Also reloads when the licence screens close.
  useFocusEffect(
    useCallback(() => {
      void load()
    }, [load])
  )
  // Reload on return to the app, because the identity check takes place outside it. Don't reload while the licence form
  // is open: the recorded licence would replace the agent's input.
  useAppStateUtils(
    useCallback(() => {
      if (navigation.isFocused()) void load()
    }, [navigation, load])
  )
  if (!isEnabled) return null

  const { kycData } = verification
  const { status = KycStatus.Pending, remainingSlots } = kycData ?? {}
  const kind = cardTypes[status]
  const isKycVerified = !unverifiedStatuses.includes(status)

  const startIdentityCheck = async () => {
    if (isStarting.current) return
    isStarting.current = true
    const isOpened = await openExternallyOnceKnown(withLoader(verification.initiateKyc))
    isStarting.current = false
    if (isOpened) return
    alert.show({ color: 'red', heading: formatMessage({ id: 'ekyc.not_started' }) })
  }
  const onPress = () => {
    if (isKycVerified) navigation.navigate(VERIFIED_AGENT)
    else void startIdentityCheck()
  }
  const cards = kycStatusToCardTypeMap({
    onPress,
    showSlotsFull: remainingSlots === 0,
    isKycVerified,
    isLoading: !kycData
  })[status]
  // This version of the app doesn't know the agent's status.
  if (!cards) return null
  return (
    <View style={{ paddingTop: 24, gap: 12 }}>
      <Text type={Text.types.SubHeading} role="heading">
        {formatMessage({ id: 'agent_verification.title' })}
      </Text>
      {!kycData && hasLoadFailed ? (
        <LoadFailure
          testID="agent-verification-failure"
          text="agent_verification.not_read"
          onRetry={() => void load()}
        />
      ) : (
        <>
          {kycData && (
            <View>
              <Text type={Text.types.ContextBold2}>{formatMessage({ id: `verified_agent.${kind}.title` })}</Text>
              <Text type={Text.types.BodyRegular2}>{formatMessage({ id: `verified_agent.${kind}.description` })}</Text>
            </View>
          )}
          <AgentVerificationProgressSection {...cards} metadata={{ dataAutomationId: 'agent-verification-section' }} />
        </>
      )}
    </View>
  )
})
