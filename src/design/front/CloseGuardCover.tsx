import { TopLayer } from '@platform/react/TopLayer'
import { useEffect, useState, useSyncExternalStore } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'
import { closeGuard } from './closeGuard'
import { TouchCover } from './TouchCover'

/**
 * Returns whether VoiceOver is on. VoiceOver doesn't need the cover, because its double taps never hit the wrong
 * element. It would also lose its place when a layer appears above the app.
 */
function useVoiceOver(): boolean {
  const [isOn, setOn] = useState(false)
  useEffect(() => {
    if (Platform.OS !== 'ios') return
    AccessibilityInfo.isScreenReaderEnabled().then(setOn, () => undefined)
    const changes = AccessibilityInfo.addEventListener('screenReaderChanged', setOn)
    return () => changes.remove()
  }, [])
  return isOn
}

/** Blocks all touches while a dialog, a bottom sheet or another overlay closes. Rendered once, above the app. */
export function CloseGuardCover() {
  const isClosing = useSyncExternalStore(closeGuard.subscribe, closeGuard.isUnderWay)
  const hasVoiceOver = useVoiceOver()
  return (
    isClosing &&
    !hasVoiceOver && (
      <TopLayer>
        <TouchCover />
      </TopLayer>
    )
  )
}
