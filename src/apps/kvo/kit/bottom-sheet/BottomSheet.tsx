import { useEffect, useRef, useState } from 'react'
import { NOOP } from '../../base/constants/common'
import { BottomSheetContent, type SheetStyles } from './BottomSheetContent'
import { Destination } from './Destination'

interface BottomSheetProps extends SheetStyles {
  /** Where the sheet is rendered. */
  destination?: Destination
  isVisible?: boolean
  /** Called when the agent closes the sheet. */
  onHideRequest?: () => void
  /** Called after the sheet has slid out. */
  onAnimationEnd?: () => void
}

/** `onStartShouldSetResponder` handler for toolbars in a sheet. Keeps touches on them from moving the sheet. */
export const ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR = () => true

function Sheet({
  destination = Destination.Home,
  isVisible = false,
  onHideRequest = NOOP,
  onAnimationEnd = NOOP,
  ...sheetStyles
}: BottomSheetProps) {
  const [isShown, setShown] = useState(false)
  const [isAnimating, setAnimating] = useState(false)
  const previous = useRef(false)
  const hasSlidIn = useRef(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  // Render the sheet before it slides in, and don't slide it out if it was never visible.
  const move = (toShown: boolean) => {
    setAnimating(true)
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      if (!toShown && !hasSlidIn.current) return setAnimating(false)
      hasSlidIn.current = true
      setShown(toShown)
    })
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of `isVisible` moves the sheet
  useEffect(() => {
    if (previous.current === isVisible) return
    previous.current = isVisible
    move(isVisible)
  }, [isVisible])
  useEffect(() => () => clearTimeout(timer.current), [])

  if (!isShown && !isAnimating) return null
  return (
    <BottomSheetContent
      {...sheetStyles}
      destination={destination}
      isVisible={isShown}
      onHideRequest={() => {
        move(false)
        onHideRequest()
      }}
      onAnimationEnd={() => {
        hasSlidIn.current = false
        setAnimating(false)
        setShown(false)
        onAnimationEnd()
      }}
    />
  )
}

/** Bottom sheet that is rendered through a portal (`destination`), so that it can cover more than its parent. */
export const BottomSheet = Object.assign(Sheet, { displayName: 'BottomSheet', destination: Destination })
