import { injectViewId } from '@platform/react/injectViewId'
import { withCloseGuard } from '@vimble/front/closeGuard'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { QUARLO_SCREEN } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Cancel } from '../../kit/icons/Cancel'
import { openURL } from '../../kit/links/openURL'
import { Touchable } from '../../kit/press/Touchable'
import type { TabExtent } from '../../kit/tab-bar/BottomTabBar'
import { BOTTOM_TAB_HEIGHT } from '../../kit/tab-bar/bottomTabHeight'
import { PointerIndicator } from '../../kit/tooltip/PointerIndicator'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { useHasQuarlo } from './useHasQuarlo'

const width = 288

/** Tooltip above the "Tools" tab that introduces Quarlo once, to agents who have it. */
export const QuarloHint = observer(({ layout }: { layout?: TabExtent }) => {
  const { appState } = useStore()
  const hasQuarlo = useHasQuarlo()
  return hasQuarlo && !appState.hasQuarloOnboardingTooltipShown ? <QuarloOnboardingTooltip layout={layout} /> : null
})

export function QuarloOnboardingTooltip({ layout }: { layout?: TabExtent }) {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()
  const { color, spacing } = useVimble()
  const { width: windowWidth } = useWindowDimensions()
  if (!layout) return null
  const centre = (layout.startX + layout.endX) / 2
  const left = Math.max(0, Math.min(centre - width / 2, windowWidth - width))
  const close = () => change(appState, { hasQuarloOnboardingTooltipShown: true })
  const explore = () => {
    close()
    openURL(QUARLO_SCREEN, {})
  }
  return (
    <View {...injectViewId('quarlo-tooltip')} style={[styles.place, { left }]}>
      <Surface
        backgroundColor="fill/active/tertiary"
        style={{ borderRadius: spacing('x4'), padding: spacing('x4'), gap: spacing('x2') }}
      >
        <View style={styles.header}>
          <Text typography="label/s" color="text/active/tertiary" style={styles.title}>
            {formatMessage({ id: 'tab.tools.quarlo.onboarding_tooltip_title' })}
          </Text>
          <Touchable
            id="quarlo-tooltip-close"
            role="button"
            accessibilityLabel={formatMessage({ id: 'common.close' })}
            hitSlop={12}
            onPress={withCloseGuard(close)}
          >
            <Cancel fill={color('icon/active/tertiary')} />
          </Touchable>
        </View>
        <Text typography="label/xs" color="text/active/tertiary">
          {formatMessage({ id: 'tab.tools.quarlo.onboarding_tooltip_description' })}
        </Text>
        <Touchable id="quarlo-tooltip-explore" role="button" style={styles.pill} onPress={withCloseGuard(explore)}>
          <Text typography="label/s" color="text/active/primary">
            {formatMessage({ id: 'tab.tools.quarlo.onboarding_tooltip_button' })}
          </Text>
        </Touchable>
      </Surface>
      <PointerIndicator direction="down" style={[styles.pointer, { left: centre - left - 8 }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: BOTTOM_TAB_HEIGHT - 10, width, zIndex: 1000 },
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  pill: {
    alignSelf: 'flex-start',
    borderRadius: 100,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: 'white'
  },
  pointer: { position: 'relative', top: -3, alignSelf: 'flex-start' }
})
