/*
 * Wraps NotificationAlert for use over a screen and tracks the card's height through its layout
 * event. Until a height other than 0 has been reported, an extra theme style is applied to the
 * card.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useStore } from '../../stores/StoreProvider'
import type { ArrowDirection } from '../ArrowDirection'
import { useTheme } from '../theme'
import { NotificationAlert } from './NotificationAlert'

interface IntroTooltipViewProps {
  title?: string
  description?: string
  /**
   * If missing or empty, the localized "learn more" text takes its place, so leaving it out
   * doesn't hide the button.
   */
  actionTitle?: string
  handleActionPress?: () => void
  handleClosePress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  arrowPosition?: StyleProp<TextStyle>
  upArrowStyle?: StyleProp<ViewStyle>
  arrowDirection?: ArrowDirection
}

/** Tooltip that introduces a feature. Hidden during automated UI tests. */
export const IntroTooltipView = observer(
  ({ actionTitle, handleActionPress, handleClosePress, containerStyle, ...rest }: IntroTooltipViewProps) => {
    const { list } = useTheme()
    const { formatMessage } = useLocalize()
    // Read during rendering so that `observer` can track it and render again when it changes.
    const { isAutomationMode } = useStore().appState
    const [height, setHeight] = useState(0)
    // Has to stay below the hooks, because React needs the same hooks to run on each render,
    // whatever the mode.
    if (isAutomationMode) return null
    // The first render has height 0 and gets `list.emptyNotificationAlert`, which comes last and
    // so wins over `containerStyle`. Once the layout reports, say, 120, the state changes and the
    // style is dropped.
    return (
      <NotificationAlert
        {...rest}
        buttonTitle={actionTitle || formatMessage({ id: 'notification_alert.learn_more' })}
        onPress={handleActionPress}
        onClosePress={handleClosePress}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        containerStyle={[containerStyle, height === 0 && list.emptyNotificationAlert]}
      />
    )
  }
)
