/*
 * Turns an agent's verification data into a card and the bottom sheet behind it. The status
 * determines the type of card, and the type determines the keys of the texts, which are translated
 * here and handed to the card. The card's button opens the sheet. The sheet's main button closes
 * it again and opens the page where the verification continues.
 */
import { openExternally } from '@platform/links/outsideLinks'
import type { AgentKycData } from '@service/agent-verifier/KycApi'
import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import { Text } from '@vimble/packages/insights'
import { Button } from '@vimble/packages/insights/Button'
import { Modal } from '@vimble/packages/insights/Modal'
import { Popover } from '@vimble/packages/insights/Popover'
import { useId, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { SlotTipProps } from './card/CardFooter'
import {
  KycStatusToBannerCTA,
  kycStatusToCardTypeMap,
  slotsOf,
  type VerifiedAgentCardSize,
  VerifiedAgentCardType
} from './card/kinds'
import { VerifiedAgentCard } from './card/VerifiedAgentCard'
import { useTexts } from './texts/useTexts'

interface VerifiedAgentCardWithModalProps {
  kycData: AgentKycData
  cardSize: VerifiedAgentCardSize
  /**
   * Only adds a paragraph to the sheet. The licence number on the card doesn't depend on it.
   */
  showRenVerification: boolean
  dorvelleAccountUrl: string
}

/**
 * Given to the card as its Tip. The footer decides when it is visible, and this component only
 * reports that it was dismissed. Keep it outside the card component: a function created during
 * each render would be a new component type, and React would mount the icon again every time.
 */
function SlotTip({ children, isVisible, onDismiss }: SlotTipProps) {
  const t = useTexts()
  return (
    <Popover
      text={t('verified_agent_popover_slot_text')}
      isVisible={isVisible}
      placement="bottom"
      withoutActionButton
      closeOnClickOutside
      onDismiss={onDismiss}
    >
      {children}
    </Popover>
  )
}

/**
 * The card, and the bottom sheet that it opens. The sheet explains the next step of the verification, and links to it.
 */
export function VerifiedAgentCardWithModal({
  kycData: { status, remainingSlots, licenseNumber },
  cardSize,
  showRenVerification,
  dorvelleAccountUrl
}: VerifiedAgentCardWithModalProps) {
  const t = useTexts()
  const titleID = useId()
  const [isSheetOpen, setSheetOpen] = useState(false)
  // Without a status, or with one that has no card type, nothing is rendered. Hooks must stay
  // above this return, so that their order never changes.
  const cardType = status && kycStatusToCardTypeMap[status]
  if (!cardType) return null

  // A status without an action leaves the action text undefined. Below, the check for a number
  // lets 0 remaining slots through, which a plain truth check would drop.
  const cta = KycStatusToBannerCTA[status]
  // Only agents who haven't started the verification see how many agents can still be verified.
  const footerText =
    cardType === VerifiedAgentCardType.PreEkyc && typeof remainingSlots === 'number'
      ? slotsOf(remainingSlots)
      : undefined
  // The keys contain the enum's value, so a new card type also needs a title and a description
  // under matching keys.
  const title = t(`${cardType}_title`)
  // Accepts a licence number with or without a space: "REN12345" and "REN 12345" both become "REN
  // 12345". A missing number or another format gives no match, and the card then shows its
  // description without a licence line.
  const [, kind, digits] = licenseNumber?.match(/^(REN|PEA|E)\s*(\d+)$/) ?? []
  const licence = kind ? `\n${t('licence', { number: `${kind} ${digits}` })}` : ''
  const close = () => setSheetOpen(false)

  return (
    <>
      <VerifiedAgentCard
        cardType={cardType}
        cardSize={cardSize}
        footerText={footerText}
        texts={{
          title,
          description: t(`${cardType}_description`) + licence,
          action: cta ? t(`action_${cta}`) : undefined,
          footer: footerText && t(`verified_agent_pre_ekyc_card_footer_${footerText}`),
          footerInfo: t('slots_info')
        }}
        onActionButtonPress={() => setSheetOpen(true)}
        Tip={SlotTip}
      />
      <ContentSheet isVisible={isSheetOpen} titleID={titleID} scrollable onDismiss={close}>
        <Modal style={styles.card}>
          <Modal.Header>
            <Modal.Header.Title nativeID={titleID}>{title}</Modal.Header.Title>
            <Modal.Header.Button onPress={close} />
          </Modal.Header>
          <Modal.Body style={styles.body}>
            <Text typography="body/s">{t('sheet_identity')}</Text>
            {showRenVerification && <Text typography="body/s">{t('sheet_ren')}</Text>}
            <Button
              type="primary"
              onPress={() => {
                // Closes the sheet as well, so that the agent doesn't find it still open after
                // visiting the page.
                close()
                openExternally(dorvelleAccountUrl)
              }}
            >
              <Button.Text>{t('sheet_action')}</Button.Text>
            </Button>
          </Modal.Body>
        </Modal>
      </ContentSheet>
    </>
  )
}

const styles = StyleSheet.create({
  card: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  body: { gap: 16 }
})
