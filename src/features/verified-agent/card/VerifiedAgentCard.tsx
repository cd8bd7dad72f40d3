import { injectViewId } from '@platform/react/injectViewId'
import type { Glyph } from '@vimble/icon/Glyph'
import { BadgeVerifiedAwardFill } from '@vimble/icons/BadgeVerifiedAwardFill'
import { CalendarTimeClockOutline } from '@vimble/icons/CalendarTimeClockOutline'
import { ChevronRightSmallFill } from '@vimble/icons/ChevronRightSmallFill'
import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/insights'
import { Button } from '@vimble/packages/insights/Button'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import type { ComponentType } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { CardFooter, type SlotTipProps } from './CardFooter'
import { VERIFIED_AGENT_CARD_IDS as ids } from './cardIds'
import { VerifiedAgentCardSize, type VerifiedAgentCardType, type VerifiedAgentSlots } from './kinds'
import { VerifiedAgentIcon } from './VerifiedAgentIcon'

interface VerifiedAgentCardTexts {
  title: string
  description: string
  /** Label of the button for the next step. If missing, the card can't be pressed. */
  action?: string
  footer?: string
  /** Label of the footer's info icon for screen readers. */
  footerInfo: string
}

interface VerifiedAgentCardProps {
  cardType: VerifiedAgentCardType
  cardSize?: VerifiedAgentCardSize
  /** Range for the number of agents who can still be verified. If undefined, the card has no footer. */
  footerText?: VerifiedAgentSlots
  texts: VerifiedAgentCardTexts
  onActionButtonPress: () => void
  /** Component for the tooltip at the footer's info icon. */
  Tip: ComponentType<SlotTipProps>
}

interface CardStyle {
  icon: Glyph
  fill: ColorToken
  border?: ColorToken
}

const verified: CardStyle = { icon: BadgeVerifiedAwardFill, fill: 'fill/brand/blue' }
const waiting: CardStyle = { icon: CalendarTimeClockOutline, fill: 'fill/brand/blue' }
const rejected: CardStyle = { icon: ErrorWarningAlertFill, fill: 'fill/error/primary', border: 'border/error/primary' }

const cardStyles: Record<VerifiedAgentCardType, CardStyle> = {
  preEkyc: verified,
  inProgress: waiting,
  postEkyc: verified,
  postVerification: verified,
  badgeRemoved: rejected,
  licenseExpired: rejected,
  ekycRejected: rejected,
  verificationOnHold: waiting,
  verificationRejected: rejected
}

const sizes = {
  [VerifiedAgentCardSize.Large]: { icon: 24, title: 'label/m', description: 'body/xs' },
  [VerifiedAgentCardSize.Small]: { icon: 16, title: 'label/s', description: 'caption/xs' }
} as const

/** Shows an agent's progress towards the verified badge, and the next step. */
export function VerifiedAgentCard({
  cardType,
  cardSize = VerifiedAgentCardSize.Large,
  footerText,
  texts,
  onActionButtonPress,
  Tip
}: VerifiedAgentCardProps) {
  const { spacing } = useVimble()
  // Newer versions of the service may return types that this version of the app doesn't know.
  const cardStyle: CardStyle | undefined = cardStyles[cardType]
  if (!cardStyle) return null
  const size = sizes[cardSize]
  return (
    <View {...injectViewId(ids.CONTAINER)}>
      <Surface
        backgroundColor="fill/neutral/secondary"
        borderColor={cardStyle.border ?? 'border/active/secondary'}
        borderWidth={1}
        borderRadius="medium"
        style={styles.card}
      >
        {/* The whole card can be touched. Keyboards and screen readers use its button. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={!texts.action}
          onPress={onActionButtonPress}
          style={[styles.row, { padding: spacing('x3') }]}
        >
          <View style={styles.side}>
            <VerifiedAgentIcon
              {...injectViewId(ids.ICON)}
              icon={cardStyle.icon}
              iconSize={size.icon}
              backgroundColor={cardStyle.fill}
            />
          </View>
          <View style={[styles.texts, { gap: spacing('x1') }]}>
            <Text {...injectViewId(ids.TITLE_TEXT)} typography={size.title}>
              {texts.title}
            </Text>
            <Text {...injectViewId(ids.DESCRIPTION_TEXT)} typography={size.description} color="text/active/secondary">
              {texts.description}
            </Text>
            {texts.action ? (
              <Button
                {...injectViewId(ids.ACTION_BUTTON)}
                type="secondary"
                small
                onPress={onActionButtonPress}
                style={[styles.action, { marginTop: spacing('x1') }]}
              >
                <Button.Text>{texts.action}</Button.Text>
              </Button>
            ) : null}
          </View>
          <View style={[styles.side, styles.chevron]}>
            {texts.action ? (
              <View {...injectViewId(ids.CHEVRON_ICON)}>
                <Icon icon={ChevronRightSmallFill} />
              </View>
            ) : null}
          </View>
        </Pressable>
      </Surface>
      {footerText && texts.footer ? (
        <CardFooter footerText={footerText} text={texts.footer} infoLabel={texts.footerInfo} Tip={Tip} />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    zIndex: 1,
    elevation: 4,
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 4
  },
  row: { flexDirection: 'row' },
  side: { flex: 1, minWidth: 32 },
  texts: { flex: 6, paddingStart: 8 },
  chevron: { alignItems: 'center', justifyContent: 'center' },
  action: { alignSelf: 'flex-start' }
})
