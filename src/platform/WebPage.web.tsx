import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { pageOrigin } from './pageOrigin'
import type { WebPageProps } from './WebPageProps'

const permissions = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox'

/**
 * A sandboxed iframe. External pages keep their origin, without which video players don't start. HTML gets no origin,
 * and addresses of the app's own origin are refused, since such a page could reach into the app.
 */
export function WebPage({
  source,
  title,
  onMessage,
  acceptsMessagesFrom,
  onTyping,
  onLoad,
  onError,
  style,
  testID,
  ref
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [reloadCount, setReloadCount] = useState(0)
  const isHtml = 'html' in source
  const origin = pageOrigin(source)
  const isRefused = origin === undefined || origin === window.location.origin

  useImperativeHandle(
    ref,
    () => ({
      reload() {
        // Typing is detected when the window loses the focus to the frame, which only happens again if the frame gives
        // it up.
        frame.current?.blur()
        setReloadCount(count => count + 1)
      },
      send(_event, record) {
        // HTML has no origin, so it can't be told apart from a page that has replaced it.
        if (origin && !isHtml) frame.current?.contentWindow?.postMessage(record, origin)
      },
      run() {}
    }),
    [origin, isHtml]
  )

  useEffect(() => {
    if (!onMessage) return
    const handleMessage = ({ data, origin: sender, source: from }: MessageEvent) => {
      if (!from || from !== frame.current?.contentWindow || typeof data !== 'string') return
      if (acceptsMessagesFrom ? acceptsMessagesFrom(sender) : sender === origin) onMessage(data)
    }
    window.addEventListener('message', handleMessage)
    return () => window.removeEventListener('message', handleMessage)
  }, [onMessage, acceptsMessagesFrom, origin])

  useEffect(() => {
    if (!onTyping) return
    // Events inside a cross-origin frame are invisible, but not whether the frame has the focus.
    const checkFocus = () =>
      // Firefox moves the focus only after the `blur` event.
      setTimeout(() => {
        if (frame.current && document.activeElement === frame.current) onTyping()
      })
    window.addEventListener('blur', checkFocus)
    return () => window.removeEventListener('blur', checkFocus)
  }, [onTyping])

  useEffect(() => {
    if (isRefused) onError?.()
  }, [isRefused, onError])

  return (
    <View style={style} testID={testID}>
      {!isRefused && (
        <iframe
          // Navigating an existing frame would add an entry to the browser's history.
          key={`${reloadCount} ${isHtml ? source.html : source.uri}`}
          ref={frame}
          title={title}
          sandbox={isHtml ? permissions : `${permissions} allow-same-origin`}
          allow="clipboard-write; encrypted-media; fullscreen; picture-in-picture"
          {...(isHtml ? { srcDoc: source.html } : { src: source.uri })}
          onLoad={onLoad}
          style={{ border: 0, width: '100%', height: '100%', flex: 1 }}
        />
      )}
    </View>
  )
}
