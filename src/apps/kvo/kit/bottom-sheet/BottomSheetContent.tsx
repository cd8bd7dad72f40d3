import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { useTheme } from '../theme'
import type { Destination } from './Destination'
import { Gateway } from './Gateway'
import { SheetFrame } from './SheetFrame'

export interface SheetStyles {
  children?: ReactNode
  contentContainerStyle?: StyleProp<ViewStyle>
  isHideIconVisible?: boolean
  renderHeader?: () => ReactNode
  /** Estimated height. The sheet slides up by this much until it has been measured. */
  estimatedContentHeight?: number
  estimatedContainerHeight?: number
}

interface BottomSheetContentProps extends SheetStyles {
  destination: Destination
  isVisible: boolean
  onHideRequest: () => void
  /** Called after the sheet has slid out. */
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
  const { bottom } = useSafeAreaInsets()
  return (
    <SheetFrame
      isVisible={isVisible}
      onPressOutside={onHideRequest}
      onBack={onHideRequest}
      onHidden={onAnimationEnd}
      estimatedHeight={estimatedContainerHeight}
      style={[bottomSheet.container, { paddingBottom: 16 + bottom }, contentContainerStyle]}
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
    </SheetFrame>
  )
}
