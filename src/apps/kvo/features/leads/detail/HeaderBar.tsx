import { injectViewId } from '@platform/react/injectViewId'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { Touchable } from '../../../kit/press/Touchable'
import { getLeadTitle } from '../model/getLeadTitle'
import { HEADER_MIN_HEIGHT } from './headerHeights'
import { LeadStatusIcon } from './LeadStatusIcon'

interface HeaderBarProps {
  lead: LeadRecord
  /** Describes the lead quality. Missing if the quality is unknown or not part of the agent's subscription package. */
  qualityText?: TextId
  height: number
  animatedScrollY: Animated.Value
  onBackPress: () => void
}

/** Header with the enquirer's name. Collapses to one line as the content scrolls. */
export function HeaderBar({ lead, qualityText, height, animatedScrollY, onBackPress }: HeaderBarProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { top } = useSafeAreaInsets()
  const name = getLeadTitle(lead) ?? formatMessage({ id: 'leads.unnamed' })
  const range = height - HEADER_MIN_HEIGHT
  const interpolateScroll = (outputRange: number[], inputRange = [0, range]) =>
    animatedScrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  return (
    <>
      <Animated.View
        style={[styles.header, { height: height + top, transform: [{ translateY: interpolateScroll([0, -range]) }] }]}
      >
        <Surface backgroundColor="fill/neutral/primary" style={StyleSheet.absoluteFill} />
        <Animated.View
          style={[
            styles.content,
            { marginTop: top + HEADER_MIN_HEIGHT, paddingHorizontal: spacing('x4'), gap: spacing('x3') },
            { opacity: interpolateScroll([1, 0], [0, range * 0.7]) }
          ]}
        >
          <View style={styles.texts}>
            <Text {...injectViewId('lead-details-name')} role="heading" typography="label/l" numberOfLines={2}>
              {name}
            </Text>
            {qualityText && (
              <Text {...injectViewId('lead-details-quality')} typography="body/xs" color="text/active/secondary">
                {formatMessage({ id: qualityText })}
              </Text>
            )}
          </View>
          {qualityText && <LeadStatusIcon leadQuality={lead.leadInsights?.leadQuality} />}
        </Animated.View>
      </Animated.View>
      <View style={[styles.bar, { top, paddingHorizontal: spacing('x2'), gap: spacing('x2') }]}>
        <Touchable
          id="lead-details-back"
          accessibilityLabel={formatMessage({ id: 'common.back' })}
          hitSlop={4}
          style={styles.action}
          onPress={onBackPress}
        >
          <Icon icon={ArrowLeftOutline} width={24} height={24} />
        </Touchable>
        <Animated.View aria-hidden style={[styles.texts, { opacity: interpolateScroll([0, 1], [range * 0.7, range]) }]}>
          <Text typography="label/m" numberOfLines={1}>
            {name}
          </Text>
        </Animated.View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  // Let drags that begin on the header scroll the content.
  header: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEADER_MIN_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none'
  },
  action: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' }
})
