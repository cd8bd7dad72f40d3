import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect } from 'react'
import { dropLink, holdLinks } from './deepLinks'

interface DeepLinkHandlerProps {
  /** A link has arrived. It is followed once the screen has gone. */
  onReceived: () => void
  /** The agent stays: the link is dropped. */
  clearContext?: boolean
  onContextCleared?: () => void
}

/** Lets a screen make way for links, in its own manner. */
export function DeepLinkHandler({ onReceived, clearContext = false, onContextCleared }: DeepLinkHandlerProps) {
  const receive = useEffectEvent(onReceived)
  const tell = useEffectEvent(() => onContextCleared?.())

  useEffect(() => holdLinks(() => receive()), [])
  useEffect(() => {
    if (!clearContext) return
    dropLink()
    tell()
  }, [clearContext])
  return null
}
