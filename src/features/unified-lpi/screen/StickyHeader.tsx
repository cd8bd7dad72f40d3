import { succeededOr } from '@core/results/Result'
import { useNavigation } from '@react-navigation/native'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Surface, Text } from '@vimble/packages/insights'
import { IconButton } from '@vimble/packages/insights/Button'
import { useAtomValue } from 'jotai'
import { StyleSheet } from 'react-native'
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { listingMetaResultAtom } from '../state/resultAtoms'
import { useTexts } from '../texts/useTexts'

interface StickyHeaderProps {
  isShown: SharedValue<boolean>
  /** False while the header is hidden, so that touches reach the content below it. */
  isInteractive: boolean
}

/** Small header that appears once the listing's own header has been scrolled out of view. */
export function StickyHeader({ isShown, isInteractive }: StickyHeaderProps) {
  const t = useTexts()
  const { top } = useSafeAreaInsets()
  const { goBack } = useNavigation()
  const title = succeededOr(useAtomValue(listingMetaResultAtom), undefined)?.title
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isShown.value ? 1 : 0, { duration: 150 }) }))
  return (
    <Animated.View
      testID="lpi-sticky-header"
      aria-hidden={!isInteractive}
      importantForAccessibility={isInteractive ? 'auto' : 'no-hide-descendants'}
      style={[styles.place, { pointerEvents: isInteractive ? 'auto' : 'none' }, fade]}
    >
      <Surface
        backgroundColor="fill/neutral/secondary"
        elevation="soft/down/medium"
        style={[styles.row, { paddingTop: top }]}
      >
        <IconButton
          type="tertiary"
          aria-label={t('unifiedLPI.back')}
          tabIndex={isInteractive ? 0 : -1}
          onPress={goBack}
        >
          <ArrowLeftOutline />
        </IconButton>
        <Text typography="label/l" numberOfLines={1} style={styles.title}>
          {title ?? t('unifiedLPI.title')}
        </Text>
      </Surface>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, paddingRight: 16 }
})
