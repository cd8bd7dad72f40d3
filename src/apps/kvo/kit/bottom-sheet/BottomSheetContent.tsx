import { useKeyboardHeight } from '@platform/useKeyboardHeight'
import { useOutsidePress } from '@vimble/foundation/useOutsidePress'
import { useSlide } from '@vimble/foundation/useSlide'
import { type ReactNode, useState } from 'react'
import { Animated, Pressable, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useBackHandler } from '../../base/hooks/useBackHandler'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { useTheme } from '../theme'
import type { Destination } from './Destination'
import { Gateway } from './Gateway'

export interface SheetLook {
  children?: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
  isHideIconVisible?: boolean
  renderHeader?: () => ReactNode
  /** How high the sheet will be, for its way up before it has been measured. */
  estimatedContentHeight?: number
  estimatedContainerHeight?: number
}

interface BottomSheetContentProps extends SheetLook {
  destination: Destination
  isVisible: boolean
  onHideRequest: () => void
  /** Called when the sheet has gone. */
  onAnimationEnd: () => void
}

export const BottomSheetContent = ({ destination, ...sheet }: BottomSheetContentProps) => (
  <Gateway into={destination}>
    <Sheet {...sheet} />
  </Gateway>
)

function Sheet({
  isVisible,
  onHideRequest,
  onAnimationEnd,
  children,
  contentContainerStyle,
  isHideIconVisible = true,
  renderHeader,
  estimatedContentHeight,
  estimatedContainerHeight = estimatedContentHeight
}: Omit<BottomSheetContentProps, 'destination'>) {
  const { bottomSheet } = useTheme()
  const { formatMessage } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const keyboardHeight = useKeyboardHeight()
  const window = useWindowDimensions()
  const pressOutside = useOutsidePress(onHideRequest)
  const [height, setHeight] = useState(estimatedContainerHeight ?? window.height / 2)
  const progress = useSlide(isVisible, onAnimationEnd)
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })
  useBackHandler(() => {
    if (isVisible) onHideRequest()
    return isVisible
  })

  return (
    <View accessibilityViewIsModal style={[bottomSheet.place, { paddingTop: top, paddingBottom: keyboardHeight }]}>
      <Animated.View style={[bottomSheet.backdrop, { opacity: progress }]}>
        <Pressable accessible={false} tabIndex={-1} style={bottomSheet.componentContainer} onPress={pressOutside} />
      </Animated.View>
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          bottomSheet.container,
          { paddingBottom: 16 + bottom },
          contentContainerStyle,
          { transform: [{ translateY }] }
        ]}
      >
        {(renderHeader || isHideIconVisible) && (
          <View style={bottomSheet.header}>
            <View style={{ flex: 1 }}>{renderHeader?.()}</View>
            {isHideIconVisible && (
              <Touchable
                id="bottom-sheet-hide"
                accessibilityLabel={formatMessage({ id: 'common.close' })}
                hitSlop={12}
                onPress={onHideRequest}
              >
                <IconDorvelle name={IconDorvelle.icons.Close} style={bottomSheet.hideIcon} />
              </Touchable>
            )}
          </View>
        )}
        {children}
      </Animated.View>
    </View>
  )
}
