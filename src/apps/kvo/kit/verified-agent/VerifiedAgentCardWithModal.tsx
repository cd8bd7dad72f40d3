import type { SlotTipProps } from '@feature/verified-agent/card/CardFooter'
import {
  KycStatusToBannerCTA,
  kycStatusToCardTypeMap,
  slotsOf,
  type VerifiedAgentCardSize,
  VerifiedAgentCardType
} from '@feature/verified-agent/card/kinds'
import { VerifiedAgentCard } from '@feature/verified-agent/card/VerifiedAgentCard'
import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import * as shared from '@vimble/packages/insights'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { VerifiedAgentPage } from '../../base/constants/agentVerification'
import { EDIT_PROFILE } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import { useStore } from '../../stores/StoreProvider'
import { BottomModalView } from '../bottom-sheet/BottomModalView'
import { openURL } from '../links/openURL'
import { Tooltip } from '../tooltip/Tooltip'

interface VerifiedAgentCardWithModalProps {
  cardSize: VerifiedAgentCardSize
  /** Analytics name of the page that shows the card. */
  pageTitle: VerifiedAgentPage
  /** Style of the card's container, which is only rendered if there is a card. */
  style?: StyleProp<ViewStyle>
}

// Components shared with Sembrio have their own theme.
const SharedTheme = shared.createProvider()

function SlotTip({ children, isVisible, onDismiss }: SlotTipProps) {
  const { formatMessage } = useLocalize()
  return (
    <Tooltip
      text={formatMessage({ id: 'verified_agent.slots_tip' })}
      withoutActionButton
      completed={!isVisible}
      onDissmiss={onDismiss}
    >
      {children}
    </Tooltip>
  )
}

/** Agent verification card, with a bottom sheet that leads to the next step. */
export const VerifiedAgentCardWithModal = observer((props: VerifiedAgentCardWithModalProps) => {
  const { cardSize, pageTitle, style } = props
  const { agentVerification: verification, features } = useStore()
  const isSwitchedOn = features.data['verified-agents-apps'] === true
  const { formatMessage } = useLocalize()
  const { othersAnalytics } = useAnalytics()
  const vimble = useVimble()
  const [isSheetOpen, setSheetOpen] = useState(false)
  // Load again when the flag arrives, because the card often renders before the feature flags have loaded.
  const read = useCallback(() => {
    if (isSwitchedOn) void verification.fetchAgentKyc()
  }, [verification, isSwitchedOn])
  useEffect(read, [read])
  // Agents verify their identity outside the app, so reload when they return.
  useAppStateUtils(read)

  const { status, remainingSlots } = verification.kycData ?? {}
  const cardType = status && kycStatusToCardTypeMap[status]
  if (!cardType) return null

  const cta = KycStatusToBannerCTA[status]
  const action = cta && formatMessage({ id: `verified_agent.action.${cta}` })
  const title = formatMessage({ id: `verified_agent.${cardType}.title` })
  // Only agents who haven't started the verification need to know how many slots are left.
  const footerText =
    cardType === VerifiedAgentCardType.PreEkyc && remainingSlots !== undefined ? slotsOf(remainingSlots) : undefined

  const openSheet = () => {
    othersAnalytics.sendAnalytics('verified_agent_card_click', { pageTitle, action: cta })
    setSheetOpen(true)
  }
  const openProfile = () => {
    setSheetOpen(false)
    openURL(EDIT_PROFILE, { scrollToAgentVerification: true })
  }
  return (
    <>
      <SharedTheme variant={vimble.themeVariant()}>
        <View style={style}>
          <VerifiedAgentCard
            cardType={cardType}
            cardSize={cardSize}
            footerText={footerText}
            texts={{
              title,
              description: formatMessage({ id: `verified_agent.${cardType}.description` }),
              action,
              footer: footerText && formatMessage({ id: `verified_agent_pre_ekyc_card_footer_${footerText}` }),
              footerInfo: formatMessage({ id: 'verified_agent.slots_info' })
            }}
            onActionButtonPress={openSheet}
            Tip={SlotTip}
          />
        </View>
      </SharedTheme>
      <BottomModalView
        id="verified-agent-modal"
        title={title}
        isVisible={isSheetOpen}
        onClosePress={() => setSheetOpen(false)}
        onDismiss={() => setSheetOpen(false)}
      >
        <Text typography="body/s">{formatMessage({ id: 'verified_agent.sheet' })}</Text>
        <Button type="primary" onPress={openProfile} style={{ marginTop: vimble.spacing('x4') }}>
          <Button.Text>{formatMessage({ id: 'verified_agent.sheet_action' })}</Button.Text>
        </Button>
      </BottomModalView>
    </>
  )
})

export default VerifiedAgentCardWithModal
