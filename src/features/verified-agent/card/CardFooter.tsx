/*
 * Draws the coloured strip at the bottom of the verified agent card. The slot category selects the
 * colours, while the translated text and the tooltip component come from the parent. The footer
 * itself only remembers whether the tooltip is open: the info icon toggles it, and the tooltip
 * asks to close through onDismiss.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { InfoCircleTooltipOutline } from '@vimble/icons/InfoCircleTooltipOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/insights'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { type ComponentType, type ReactElement, type Ref, useState } from 'react'
import { Pressable, StyleSheet, type View } from 'react-native'
import { VERIFIED_AGENT_CARD_IDS as ids } from './cardIds'
import { VerifiedAgentSlots } from './kinds'

/**
 * What the footer expects of a tooltip component. It wraps the icon, and has to render it even
 * while the tooltip is hidden.
 */
export interface SlotTipProps {
  /** The element that the tooltip points at. */
  children: ReactElement<{ ref?: Ref<View>; onLayout?: () => void }>
  isVisible: boolean
  /**
   * Must be called when the tooltip closes by itself. Otherwise the footer still regards it as
   * open, and the next press on the icon only resets that.
   */
  onDismiss: () => void
}

interface CardFooterProps {
  /**
   * The category that selects the colours. The words on the screen come from the text property.
   */
  footerText: VerifiedAgentSlots
  text: string
  /** Label of the info icon for screen readers. */
  infoLabel: string
  /**
   * Pass a component with a stable identity, such as SlotTip, or the icon is mounted again at each
   * render.
   */
  Tip: ComponentType<SlotTipProps>
}

interface FooterColors {
  background: ColorToken
  text: ColorToken
  icon: ColorToken
}

/**
 * The Record type requires colours for each category, so the lookup needs no fallback.
 */
const colors: Record<VerifiedAgentSlots, FooterColors> = {
  [VerifiedAgentSlots.MoreThan300Slots]: {
    background: 'fill/success/secondary',
    text: 'text/success/tertiary',
    icon: 'icon/success/tertiary'
  },
  [VerifiedAgentSlots.Between100And300Slots]: {
    background: 'fill/warning/secondary',
    text: 'text/warning/tertiary',
    icon: 'icon/warning/tertiary'
  },
  [VerifiedAgentSlots.LessThan100Slots]: {
    background: 'fill/error/secondary',
    text: 'text/error/tertiary',
    icon: 'icon/error/tertiary'
  },
  [VerifiedAgentSlots.SlotsFull]: {
    background: 'fill/neutral/primary',
    text: 'text/active/secondary',
    icon: 'icon/active/secondary'
  }
}

/** Shows how many agents can still be verified. An info icon explains why the number is limited. */
export function CardFooter({ footerText, text, infoLabel, Tip }: CardFooterProps) {
  // The footer moves up by x2 behind the card, and its top padding of x3 makes up for that. If the
  // steps are proportional, x1 stays visible above the text, the same as below it.
  const { spacing } = useVimble()
  // Also read out through aria-expanded. The icon is only 16 wide, but its hitSlop of 14 on each
  // side makes 44 pressable.
  const [isTipVisible, setTipVisible] = useState(false)
  const footerColors = colors[footerText]
  return (
    <Surface
      {...injectViewId(ids.FOOTER_CONTAINER)}
      backgroundColor={footerColors.background}
      borderBottomStartRadius="medium"
      borderBottomEndRadius="medium"
      style={[
        styles.footer,
        { gap: spacing('x1'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x1') },
        // The card covers the upper corners of the footer.
        { marginTop: -spacing('x2'), paddingTop: spacing('x3') }
      ]}
    >
      <Text {...injectViewId(ids.FOOTER_TEXT)} typography="caption/xs" color={footerColors.text} style={styles.text}>
        {text}
      </Text>
      <Tip isVisible={isTipVisible} onDismiss={() => setTipVisible(false)}>
        <Pressable
          {...injectViewId(ids.INFO_ICON)}
          role="button"
          aria-label={infoLabel}
          aria-expanded={isTipVisible}
          hitSlop={14}
          onPress={() => setTipVisible(!isTipVisible)}
        >
          <Icon icon={InfoCircleTooltipOutline} width={16} height={16} color={footerColors.icon} />
        </Pressable>
      </Tip>
    </Surface>
  )
}

/**
 * The text may shrink, so a long translation wraps instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, textAlign: 'center' }
})
