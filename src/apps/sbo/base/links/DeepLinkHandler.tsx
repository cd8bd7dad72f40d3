import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect } from 'react'
import { dropLink, holdLinks } from './deepLinks'

interface DeepLinkHandlerProps {
  /** Called when a link arrives. The link opens once this screen has closed. */
  onReceived: () => void
  /** Drops the link, because the agent stays on this screen. */
  clearContext?: boolean
  onContextCleared?: () => void
}

/** Holds back deep links while a screen is open, so that the screen can ask the agent first. */
export function DeepLinkHandler({ onReceived, clearContext = false, onContextCleared }: DeepLinkHandlerProps) {
  const notifyReceived = useEffectEvent(onReceived)
  const notifyCleared = useEffectEvent(() => onContextCleared?.())

  useEffect(() => holdLinks(() => notifyReceived()), [])
  useEffect(() => {
    if (!clearContext) return
    dropLink()
    notifyCleared()
  }, [clearContext])
  return null
}
