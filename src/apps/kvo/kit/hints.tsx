import { useFocusEffect } from '@react-navigation/native'
import { type ComponentType, useCallback, useState } from 'react'
import { useStore } from '../stores/StoreProvider'
import type { Hint } from './Feature'
import { openScreenByName } from './links/openURL'

/** Hints of all features: screens and overlays that open by themselves over the home screen. */
export const knownHints: Hint[] = []

/** Delay before a hint appears, in ms, so that a deep link that has opened the app can open its screen first. */
const PAUSE = 1500
let wasShown = false

/** Opens the first hint that is due while the screen is focused, and only one per app start. */
export function Hints() {
  const store = useStore()
  const [Overlay, setOverlay] = useState<ComponentType<{ onClose: () => void }>>()
  useFocusEffect(
    useCallback(() => {
      if (wasShown) return
      const timer = setTimeout(() => {
        const hint = knownHints.find(({ isDue }) => isDue(store))
        if (!hint) return
        wasShown = true
        if ('screen' in hint) openScreenByName(hint.screen)
        else setOverlay(() => hint.overlay)
      }, PAUSE)
      return () => clearTimeout(timer)
    }, [store])
  )
  return Overlay ? <Overlay onClose={() => setOverlay(undefined)} /> : null
}
