import { useEffect, useRef, useState } from 'react'
import { NOOP } from '../../base/constants/common'
import { BottomSheetContent, type SheetLook } from './BottomSheetContent'
import { Destination } from './Destination'

interface BottomSheetProps extends SheetLook {
  /** Where it is drawn. */
  destination?: Destination
  isVisible?: boolean
  /** The agent wants it to go. */
  onHideRequest?: () => void
  /** It has gone. */
  onAnimationEnd?: () => void
}

/** Toolbars inside a sheet take the touches that would move it. */
export const ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR = () => true

function Sheet({
  destination = Destination.Home,
  isVisible = false,
  onHideRequest = NOOP,
  onAnimationEnd = NOOP,
  ...look
}: BottomSheetProps) {
  const [isShown, setShown] = useState(false)
  const [isAnimating, setAnimating] = useState(false)
  const previous = useRef(false)
  const isUp = useRef(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  // The sheet has to be drawn before it can move. One that is not up has no way down.
  const move = (toShown: boolean) => {
    setAnimating(true)
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      if (!toShown && !isUp.current) return setAnimating(false)
      isUp.current = true
      setShown(toShown)
    })
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: moves when the caller says so, not at every drawing
  useEffect(() => {
    if (previous.current === isVisible) return
    previous.current = isVisible
    move(isVisible)
  }, [isVisible])
  useEffect(() => () => clearTimeout(timer.current), [])

  if (!isShown && !isAnimating) return null
  return (
    <BottomSheetContent
      {...look}
      destination={destination}
      isVisible={isShown}
      onHideRequest={() => {
        move(false)
        onHideRequest()
      }}
      onAnimationEnd={() => {
        isUp.current = false
        setAnimating(false)
        setShown(false)
        onAnimationEnd()
      }}
    />
  )
}

/** A sheet from the bottom of a larger part of the app than the one in which it is declared. */
export const BottomSheet = Object.assign(Sheet, { displayName: 'BottomSheet', destination: Destination })
