import { Animated, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { TooltipContent } from '../../base/contexts/useTooltip'
import { useFadeIn } from '../../base/hooks/useFadeIn'
import { Overlay } from '../overlay/Overlay'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { placeTooltip, type TooltipPlace } from './placeTooltip'

interface OpenTooltipProps {
  content: TooltipContent
  close: () => void
}

export function OpenTooltip({ content, close }: OpenTooltipProps) {
  const dismiss = () => {
    close()
    content.onDismiss?.()
  }
  const pressAction = () => {
    close()
    content.onPressAction?.()
  }
  return (
    <Overlay target={content.target} onDismiss={dismiss}>
      {(area, target) => (
        <Tip content={content} place={target && placeTooltip(area, target)} pressAction={pressAction} />
      )}
    </Overlay>
  )
}

interface TipProps {
  content: TooltipContent
  place?: TooltipPlace
  pressAction: () => void
}

function Tip({ content: { text, actionText }, place, pressAction }: TipProps) {
  const { tooltip } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const opacity = useFadeIn(true, 200)
  return (
    <Animated.View
      role="alert"
      style={[tooltip.container, place?.box ?? { bottom: bottom + 28, alignSelf: 'center' }, { opacity }]}
    >
      {place && <View style={[tooltip.pointer, place.pointer]} />}
      <Text type={Text.types.BodyRegular2} style={tooltip.text}>
        {text}
      </Text>
      {actionText ? (
        <Touchable style={tooltip.action} hitSlop={8} onPress={pressAction}>
          <Text type={Text.types.Button} style={tooltip.actionText}>
            {actionText}
          </Text>
        </Touchable>
      ) : null}
    </Animated.View>
  )
}
