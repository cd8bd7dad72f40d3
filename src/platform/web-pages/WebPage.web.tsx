import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { pageOrigin } from './pageOrigin'
import type { WebPageProps } from './WebPageProps'

const permissions = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox'

/**
 * A sandboxed iframe. External pages keep their origin, since video players don't start without it. Pages from `html`
 * get no origin, and URLs of the app's own site are refused, since such pages could access the app.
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
        // Take the focus from the frame. We only notice typing when the frame receives the focus, and a frame that
        // already has the focus can't receive it again.
        frame.current?.blur()
        setReloadCount(count => count + 1)
      },
      send(_event, record) {
        // Don't send data to pages from `html`: without an origin, they can't be told apart from a page that has
        // replaced them.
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
    // Typing inside a cross-origin frame can't be observed, but the focus moving into the frame can.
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
          // Create a new frame for each page, since navigating an existing one would add an entry to the browser's
          // history.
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
