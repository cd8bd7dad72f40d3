import { useEffectEvent } from '@platform/react/useEffectEvent'
import { type ReactNode, useEffect } from 'react'
import { Animated, View } from 'react-native'
import { useTheme } from '../theme'
import { useSlideUpAnimation } from './useSlideUpAnimation'

interface BottomViewProps {
  isExpandedFooter?: boolean
  renderCollapsedContent?: () => ReactNode
  renderExpandedContent?: () => ReactNode
  /** Called with the height of the footer. */
  getHeightView?: (height: number) => void
  children?: ReactNode
}

function SlideUp({ children }: { children: ReactNode }) {
  const { onAppear, animationStyle } = useSlideUpAnimation()
  const appear = useEffectEvent(() => onAppear())
  useEffect(() => {
    const slide = appear()
    slide.start()
    return () => slide.stop()
  }, [])
  return <Animated.View style={animationStyle}>{children}</Animated.View>
}

/** Collapsible footer of a screen. Whenever it expands or collapses, the new content slides in from below. */
export function BottomView({
  isExpandedFooter = false,
  renderCollapsedContent,
  renderExpandedContent,
  getHeightView,
  children
}: BottomViewProps) {
  const { bottomView } = useTheme()
  const renderContent = isExpandedFooter ? renderExpandedContent : renderCollapsedContent
  return (
    <View style={bottomView.container} onLayout={({ nativeEvent }) => getHeightView?.(nativeEvent.layout.height)}>
      {renderContent && <SlideUp key={String(isExpandedFooter)}>{renderContent()}</SlideUp>}
      {children}
    </View>
  )
}
