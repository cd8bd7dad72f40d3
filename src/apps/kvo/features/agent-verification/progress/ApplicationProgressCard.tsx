import { InfoCircleTooltipOutline } from '@vimble/icons/InfoCircleTooltipOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { Button } from '@vimble/packages/kelvaro/Button'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { Tooltip } from '../../../kit/tooltip/Tooltip'
import { ApplicationProgressCardLoading } from './ApplicationProgressCardLoading'
import type { CardModel, Ribbon } from './cardModels'
import { cardShadow } from './cardShadow'

interface ApplicationProgressCardProps extends Omit<CardModel, 'id'> {
  metadata?: { dataAutomationId?: string }
}

/** One stage of the verification, with its status and button. */
export function ApplicationProgressCard({
  titleInfo,
  description,
  highlight,
  applicationStatus,
  button,
  isLoading,
  isActive,
  tooltip,
  ribbon,
  metadata
}: ApplicationProgressCardProps) {
  const { formatMessage } = useLocalize()
  const { spacing, borderRadius } = useVimble()
  if (isLoading) return <ApplicationProgressCardLoading />

  const gap = { gap: spacing('x2') }
  return (
    <View testID={metadata?.dataAutomationId} style={styles.frame}>
      {ribbon && <RibbonBand {...ribbon} />}
      <View style={[styles.box, cardShadow, gap, { padding: spacing('x4'), borderRadius: borderRadius('medium') }]}>
        <View style={[styles.row, gap]}>
          <View style={styles.title}>
            <Text typography="label/l" role="heading" style={styles.titleText}>
              {formatMessage({ id: titleInfo })}
            </Text>
            {tooltip && <Explanation text={tooltip} />}
          </View>
          {applicationStatus && (
            <BadgeSmall color={applicationStatus.color} style={styles.badge}>
              <BadgeSmall.Text>{formatMessage({ id: applicationStatus.text })}</BadgeSmall.Text>
            </BadgeSmall>
          )}
        </View>
        {highlight && <Text typography="label/s">{formatMessage({ id: highlight })}</Text>}
        <Text typography="body/s" color={isActive ? 'text/active/primary' : 'text/active/secondary'}>
          {formatMessage({ id: description })}
        </Text>
        {button && (
          <Button
            small
            type="primary"
            testID="application-progress-card-button"
            disabled={button.isDisabled}
            onPress={button.onPress}
            style={[styles.button, { marginTop: spacing('x1') }]}
          >
            <Button.Text>{formatMessage({ id: button.label })}</Button.Text>
          </Button>
        )}
      </View>
    </View>
  )
}

function RibbonBand({ text, color }: Ribbon) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  const isWarning = color === 'warning'
  return (
    <Surface
      backgroundColor={isWarning ? 'fill/warning/secondary' : 'fill/neutral/primary'}
      borderTopStartRadius="medium"
      borderTopEndRadius="medium"
      // Extend the ribbon, because the card's rounded corners cover its end.
      style={[styles.ribbon, { paddingTop: spacing('x1'), paddingBottom: spacing('x1') + ribbonOverlap }]}
    >
      <Text typography="caption/s" color={isWarning ? 'text/warning/tertiary' : 'text/active/secondary'}>
        {formatMessage({ id: text })}
      </Text>
    </Surface>
  )
}

function Explanation({ text }: { text: TextId }) {
  const { formatMessage } = useLocalize()
  const [isOpen, setOpen] = useState(false)
  return (
    <Tooltip
      text={formatMessage({ id: text })}
      withoutActionButton
      completed={!isOpen}
      onDissmiss={() => setOpen(false)}
    >
      <Pressable
        role="button"
        aria-label={formatMessage({ id: 'ekyc.tooltip.open' })}
        hitSlop={12}
        onPress={() => setOpen(true)}
      >
        <Icon icon={InfoCircleTooltipOutline} width={20} height={20} color="icon/active/secondary" />
      </Pressable>
    </Tooltip>
  )
}

/** How far the ribbon extends below the card's top edge. */
const ribbonOverlap = 16

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', paddingBottom: 4 },
  ribbon: { width: '100%', alignItems: 'center', marginBottom: -ribbonOverlap },
  box: { borderWidth: 1, borderColor: '#E5E5E5', backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  titleText: { flexShrink: 1 },
  badge: { alignSelf: 'flex-start' },
  button: { alignSelf: 'flex-start' }
})
