import { serviceAddress, settings } from '@platform/build/settings'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { VimbleCompactModal } from '@vimble/packages/kelvaro/VimbleCompactModal'
import { Image } from 'expo-image'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useAnalytics } from '../../../base/hooks/useAnalytics'

interface SellWithMeOnboardingModalProps {
  isVisible: boolean
  onClose: () => void
  onPressCTA: () => void
  agentId?: string | number
}

const animation = settings.sellWithMeAnimation || `${serviceAddress('pictures')}/sell-with-me/introduction.svg`
const bullets = [
  'sell_with_me_onboarding_modal.bullet_1',
  'sell_with_me_onboarding_modal.bullet_2',
  'sell_with_me_onboarding_modal.bullet_3'
] as const

/** Introduces the message to sellers that agents can add to their public profile. */
export function SellWithMeOnboardingModal({ isVisible, onClose, onPressCTA, agentId }: SellWithMeOnboardingModalProps) {
  const { formatMessage } = useLocalize()
  const { spacing, borderRadius } = useVimble()
  const { sellWithMeOnboardingAnalytics } = useAnalytics()
  const report = useEffectEvent(() => sellWithMeOnboardingAnalytics.sendAnalytics({ agentId }))
  // biome-ignore lint/correctness/useExhaustiveDependencies: report again for another agent
  useEffect(() => {
    if (isVisible) report()
  }, [isVisible, agentId])

  const picture = { width: '100%', aspectRatio: 16 / 9, borderRadius: borderRadius('medium') } as const
  return (
    <VimbleCompactModal
      isVisible={isVisible}
      dataAutomationId="sell-with-me-onboarding"
      headline={formatMessage({ id: 'sell_with_me_onboarding_modal.title' })}
      onClose={onClose}
      onBackdropPress={onClose}
    >
      <VimbleCompactModal.Body>
        <Image source={animation} style={picture} />
        <Text typography="label/m" style={{ marginTop: spacing('x4'), marginBottom: spacing('x3') }}>
          {formatMessage({ id: 'sell_with_me_onboarding_modal.description' })}
        </Text>
        <View style={{ rowGap: spacing('x2'), marginBottom: spacing('x6') }}>
          {bullets.map(id => (
            <View key={id} style={{ flexDirection: 'row', columnGap: spacing('x2') }}>
              <Text typography="body/s">•</Text>
              <Text typography="body/s" style={{ flexShrink: 1 }}>
                {formatMessage({ id })}
              </Text>
            </View>
          ))}
        </View>
      </VimbleCompactModal.Body>
      <VimbleCompactModal.Footer
        primaryLabel={formatMessage({ id: 'sell_with_me_onboarding_modal.cta' })}
        onPressPrimary={onPressCTA}
      />
    </VimbleCompactModal>
  )
}
