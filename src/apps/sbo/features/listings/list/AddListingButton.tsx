import { useMessagesAboveControls } from '@core/navigation/useFooterLayout'
import { useSlideAnimation } from '@vimble/foundation/useSlideAnimation'
import { webProps } from '@vimble/foundation/webProps'
import { Animated, StyleSheet } from 'react-native'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { useTabBarHeight } from '../../../kit/useTabBarHeight'
import { useEditors } from '../../../stores/listing-editor/useEditors'
import { useUser } from '../../../stores/user/useUser'
import { type ListMovement, useMovementState } from './listMovement'

const SIZE = 56
const GAP = 10

const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString

/** Floating button for a new listing. Hidden while the agent scrolls down. */
export function AddListingButton({ movement }: { movement: ListMovement }) {
  const isGoingDown = useMovementState(movement, 'isGoingDown')
  const slideProgress = useSlideAnimation(isGoingDown)
  const { addListing } = useEditors()
  const canCreateListing = useUser().user?.permissions?.listing?.canCreateListing === true
  const below = useTabBarHeight() + GAP
  useMessagesAboveControls(canCreateListing && !isGoingDown ? below + SIZE : 0)
  if (!canCreateListing) return null

  const onPressAddListing = () => {
    Analytics.logEvent(event.navigation, {
      eventCategory: eventCategory.navigation,
      eventAction: eventAction.createListing,
      eventLabel: eventLabel.addProperty,
      eventSource: eventSource.myListings
    })
    addListing()
  }
  const translateY = slideProgress.interpolate({ inputRange: [0, 1], outputRange: [0, 110] })
  return (
    <Animated.View {...webProps({ inert: isGoingDown })} style={[styles.place, { transform: [{ translateY }] }]}>
      <Button.Contained
        aria-label={translate('add_listing')}
        iconStart="add"
        iconStyle={styles.icon}
        onPress={onPressAddListing}
        style={styles.button}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom: GAP },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    paddingHorizontal: 0,
    boxShadow: `0 2px 8px ${Colors.black38}`
  },
  icon: { fontSize: 24 }
})
