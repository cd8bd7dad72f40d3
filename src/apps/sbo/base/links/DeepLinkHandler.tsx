import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect } from 'react'
import { dropLink, holdLinks } from './deepLinks'

interface DeepLinkHandlerProps {
  /** Called when a deep link arrives. The link opens once this screen has closed. */
  onReceived: () => void
  /** Discards the pending link. Set this if the agent decides to stay on the screen. */
  clearContext?: boolean
  onContextCleared?: () => void
}

/** Delays deep links until this screen has closed, so that it can first ask the agent whether to leave. */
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
