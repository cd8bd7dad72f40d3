import { TourScrollContext } from '@feature/unified-lpi/tour/TourScrollContext'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Tooltip } from '../../../kit/tooltip/Tooltip'
import { useStore } from '../../../stores/StoreProvider'

interface CoachmarkProps {
  children: ReactNode
  /** Number of the step in the tour, starting at 1. */
  step: number
  onPressAction?: () => void
  arrowDirection?: 'up' | 'down'
  showInMiddle?: boolean
}

/** Vertical position to which an element is scrolled before its tooltip opens, so that the header doesn't cover it. */
const anchorTop = 160
const [layoutDelay, scrollDelay] = [150, 150]

/** Scrolls the element of the current step into view, and returns whether that has finished. */
function useInView(isActive: boolean) {
  const scrollBy = useContext(TourScrollContext)
  const anchor = useRef<View>(null)
  const [isInView, setInView] = useState(false)
  useEffect(() => {
    if (!isActive) return
    let timer = setTimeout(() => {
      anchor.current?.measureInWindow((_x, y) => scrollBy(y - anchorTop))
      timer = setTimeout(() => setInView(true), scrollDelay)
    }, layoutDelay)
    return () => {
      clearTimeout(timer)
      setInView(false)
    }
  }, [isActive, scrollBy])
  return { anchor, isInView }
}

/** Makes part of the screen a step of the tour. The screen has to provide `TourScrollContext` for scrolling. */
export const Coachmark = observer(
  ({ children, step, onPressAction, arrowDirection, showInMiddle = false }: CoachmarkProps) => {
    const { coachmarks } = useStore().listingPerformanceInsightsService
    const { formatMessage } = useLocalize()
    const { current, currentStepIndex, isCompleted } = coachmarks
    const isActive = current !== undefined && currentStepIndex + 1 === step && !isCompleted
    const { anchor, isInView } = useInView(isActive)
    useEffect(() => coachmarks.registerElement(step), [coachmarks, step])

    const isShown = isActive && isInView
    return (
      <View ref={anchor} collapsable={false}>
        <Tooltip
          text={isShown ? formatMessage({ id: current.title }) : ''}
          actionText={isShown ? formatMessage({ id: current.actionText }) : ''}
          steps={isShown ? coachmarks.progress() : undefined}
          completed={!isShown}
          closeOnClickOutside={false}
          arrowDirection={arrowDirection}
          showInMiddle={showInMiddle}
          customMeasurement={showInMiddle}
          onPressAction={onPressAction ?? coachmarks.proceed}
          onDissmiss={coachmarks.complete}
        >
          <View collapsable={false}>{children}</View>
        </Tooltip>
      </View>
    )
  }
)
