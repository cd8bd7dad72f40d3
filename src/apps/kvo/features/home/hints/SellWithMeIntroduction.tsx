import { useEffect, useState } from 'react'
import { AGENT_PROFILE } from '../../../base/constants/screenNames'
import { openURL } from '../../../kit/links/openURL'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'
import { SellWithMeOnboardingModal } from './SellWithMeOnboardingModal'

/** Shows the introduction to "Sell with me" once. */
export function SellWithMeIntroduction({ onClose }: { onClose: () => void }) {
  const { appState, auth } = useStore()
  const [isVisible, setVisible] = useState(true)
  useEffect(() => change(appState, { hasShownSellWithMeOnboardingModal: true }), [appState])
  const close = () => {
    setVisible(false)
    onClose()
  }
  return (
    <SellWithMeOnboardingModal
      isVisible={isVisible}
      agentId={auth.data?.user.agentId}
      onClose={close}
      onPressCTA={() => {
        close()
        openURL(AGENT_PROFILE)
      }}
    />
  )
}
