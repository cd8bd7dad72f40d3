import { useIsFocused } from '@react-navigation/native'
import { type ReactElement, useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BOTTOM_TAB_HEIGHT } from '../../../kit/tab-bar/bottomTabHeight'
import { Tooltip } from '../../../kit/tooltip/Tooltip'

/** How often the button's position is checked, in ms. */
const interval = 250

interface PerformanceTipProps {
  children: ReactElement
  onDismiss?: () => void
}

/**
 * Tooltip for the performance button, shown once the button is in view. On small phones, the button may be below the
 * edge of the screen at first.
 */
export function PerformanceTip({ children, onDismiss }: PerformanceTipProps) {
  const { formatMessage } = useLocalize()
  const { height: window } = useWindowDimensions()
  const isFocused = useIsFocused()
  const view = useRef<View>(null)
  const [isSeen, setSeen] = useState(false)

  // Poll the position, because cards aren't notified when their list scrolls.
  useEffect(() => {
    if (isSeen || !isFocused) return
    let last: number | undefined
    const timer = setInterval(() => {
      view.current?.measureInWindow((_x, y, _width, height) => {
        const isInView = height > 0 && y > 0 && y + height < window - BOTTOM_TAB_HEIGHT
        if (isInView && y === last) setSeen(true)
        last = y
      })
    }, interval)
    return () => clearInterval(timer)
  }, [isSeen, isFocused, window])

  return (
    <View ref={view} collapsable={false} style={styles.anchor}>
      <Tooltip
        text={formatMessage({ id: 'lpi.tooltip.desc' })}
        withoutActionButton
        completed={!isSeen}
        closeOnClickOutside={false}
        onDissmiss={onDismiss}
      >
        {children}
      </Tooltip>
    </View>
  )
}

const styles = StyleSheet.create({ anchor: { flexShrink: 1 } })
