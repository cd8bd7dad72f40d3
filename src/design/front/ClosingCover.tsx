import { TopLayer } from '@platform/TopLayer'
import { useEffect, useState, useSyncExternalStore } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'
import { closing } from './closing'
import { TouchCover } from './TouchCover'

/** An iPhone's screen reader loses its place when anything lies above the app, and hits nothing by a double press. */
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

/** Takes all touches while something closes. Drawn once, above the app. */
export function ClosingCover() {
  const isClosing = useSyncExternalStore(closing.subscribe, closing.isUnderWay)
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
