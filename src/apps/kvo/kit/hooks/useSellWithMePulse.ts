import { useEffect, useState } from 'react'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { PulseAnimation } from '../animations'

const PAUSE = 500
const today = () => new Date().toDateString()

/** Plays the pulse animation once a day. Returns the props for its `Animation`. Only for observer components. */
export function useSellWithMePulse(isEnabled: boolean) {
  const { appState } = useStore()
  const { sellWithMeAnimationLastShownDate: lastShown } = appState
  const [autoPlay, setAutoPlay] = useState(false)
  useEffect(() => {
    if (!isEnabled || lastShown === today()) return
    const timer = setTimeout(() => setAutoPlay(true), PAUSE)
    return () => clearTimeout(timer)
  }, [isEnabled, lastShown])

  const onAnimationFinish = () => {
    change(appState, { sellWithMeAnimationLastShownDate: today() })
    setAutoPlay(false)
  }
  return { source: PulseAnimation, autoPlay, onAnimationFinish, loop: false }
}
