import { measureInApp } from '@vimble/foundation/measureInApp'
import { useModalQueue } from '@vimble/front/windows'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { type AnchorLayout, type ArrowDirection, CoachmarkTooltip } from './CoachmarkTooltip'
import { coachmarkStateAtom, completeTourAtom, nextStepAtom } from './coachmarkAtoms'
import { TourScrollContext } from './TourScrollContext'

interface UnifiedLPICoachmarkProps {
  /** Number of the step in the tour, starting at 1. */
  step: number
  children: ReactNode
  /** "up" puts the bubble below the anchor. */
  arrowDirection?: ArrowDirection
}

/** When a step begins, its view is scrolled to this distance from the top of the screen, below the sticky header. */
const anchorTop = 120
const retries = 5
const [settleTime, retryDelay] = [150, 100]

/** Scrolls to the view of the current step, and measures its position. */
function useAnchor(isActive: boolean) {
  const scrollBy = useContext(TourScrollContext)
  const anchor = useRef<View>(null)
  const [layout, setLayout] = useState<AnchorLayout>()

  useEffect(() => {
    if (!isActive) return
    let timer: ReturnType<typeof setTimeout>
    let isCurrent = true
    const measure = (attempt: number, onMeasured: (layout: AnchorLayout) => void) =>
      measureInApp(anchor.current, place => {
        if (!isCurrent) return
        const isLaidOut = place.width > 0 && place.height > 0
        if (isLaidOut || attempt >= retries) onMeasured(place)
        else timer = setTimeout(() => measure(attempt + 1, onMeasured), retryDelay)
      })
    timer = setTimeout(() => {
      measure(0, ({ y }) => {
        scrollBy(y - anchorTop)
        timer = setTimeout(() => measure(0, setLayout), retryDelay)
      })
    }, settleTime)
    return () => {
      isCurrent = false
      clearTimeout(timer)
      setLayout(undefined)
    }
  }, [isActive, scrollBy])

  return { anchor, layout }
}

/** Makes its children a step of the tour. During that step, a bubble explains them. */
export function UnifiedLPICoachmark({ step, children, arrowDirection }: UnifiedLPICoachmarkProps) {
  const ownStepAtom = useMemo(
    () =>
      atom(get => {
        const { steps, currentStepIndex, isCompleted } = get(coachmarkStateAtom)
        return !isCompleted && currentStepIndex + 1 === step ? steps[currentStepIndex] : undefined
      }),
    [step]
  )
  const currentStep = useAtomValue(ownStepAtom)
  // Wait for the onboarding modal, which may still be closing.
  const hasTurn = useModalQueue(step === 1 && currentStep !== undefined)
  const { anchor, layout } = useAnchor(currentStep !== undefined && (step > 1 || hasTurn))
  return (
    <View ref={anchor} collapsable={false}>
      {children}
      {currentStep && layout && <Bubble {...{ step, layout, arrowDirection }} {...currentStep} />}
    </View>
  )
}

type BubbleProps = Omit<
  Parameters<typeof CoachmarkTooltip>[0],
  'totalSteps' | 'currentStepIndex' | 'onNext' | 'onDismiss'
>

function Bubble({ step, ...rest }: BubbleProps & { step: number }) {
  const { length } = useAtomValue(coachmarkStateAtom).steps
  const next = useSetAtom(nextStepAtom)
  const complete = useSetAtom(completeTourAtom)
  return (
    <CoachmarkTooltip
      {...rest}
      currentStepIndex={step - 1}
      totalSteps={length}
      onNext={step === length ? complete : next}
      onDismiss={complete}
    />
  )
}
