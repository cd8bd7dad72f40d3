import { useMessagesAboveControls } from '@core/navigation/useFooterLayout'
import { AlignTop2ArrowOutline } from '@vimble/icons/AlignTop2ArrowOutline'
import { RoundButton } from '@vimble/packages/listing-overview/Button'
import { StyleSheet } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../texts/useLocalize'
import { FLOATING_SHELF_HEIGHT } from './FloatingActionButtons'

/** A floating button, shown while the list is scrolled far down. */
export function ScrollToTop({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useLocalize()
  const bottom = useSafeAreaInsets().bottom + FLOATING_SHELF_HEIGHT + 12
  useMessagesAboveControls(bottom + 48)
  return (
    <Animated.View entering={FadeIn.duration(200)} style={[styles.place, { bottom }]}>
      <RoundButton
        type="secondary"
        aria-label={formatMessage({ id: 'scroll_to_top' })}
        testID="performance-scroll-to-top"
        onPress={onPress}
      >
        <AlignTop2ArrowOutline />
      </RoundButton>
    </Animated.View>
  )
}

const styles = StyleSheet.create({ place: { position: 'absolute', right: 16 } })
