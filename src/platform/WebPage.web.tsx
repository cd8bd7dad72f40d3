import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { View } from 'react-native'
import { pageOrigin } from './pageOrigin'
import type { WebPageProps } from './WebPageProps'

const rights = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox'

/**
 * A frame that keeps the page away from the app. A page of others keeps its own origin, without which players do not
 * start; a text gets none, and an address of the app itself would have the app's.
 */
export function WebPage({
  source,
  title,
  onMessage,
  hears,
  onTyping,
  onLoad,
  onError,
  style,
  testID,
  ref
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [loads, setLoads] = useState(0)
  const isText = 'html' in source
  const origin = pageOrigin(source)
  const isRefused = origin === undefined || origin === window.location.origin

  useImperativeHandle(
    ref,
    () => ({
      reload() {
        // Otherwise the window does not lose the focus again to the next page, by which typing is noticed.
        frame.current?.blur()
        setLoads(count => count + 1)
      },
      send(_event, record) {
        // A text has no origin by which it could be told from the next page in its frame.
        if (origin && !isText) frame.current?.contentWindow?.postMessage(record, origin)
      },
      run() {}
    }),
    [origin, isText]
  )

  useEffect(() => {
    if (!onMessage) return
    const hear = ({ data, origin: sender, source: from }: MessageEvent) => {
      if (!from || from !== frame.current?.contentWindow || typeof data !== 'string') return
      if (hears ? hears(sender) : sender === origin) onMessage(data)
    }
    window.addEventListener('message', hear)
    return () => window.removeEventListener('message', hear)
  }, [onMessage, hears, origin])

  useEffect(() => {
    if (!onTyping) return
    // What happens inside a page of others is not told; that it has the focus is.
    const look = () =>
      // Firefox moves the focus only after this event.
      setTimeout(() => {
        if (frame.current && document.activeElement === frame.current) onTyping()
      })
    window.addEventListener('blur', look)
    return () => window.removeEventListener('blur', look)
  }, [onTyping])

  useEffect(() => {
    if (isRefused) onError?.()
  }, [isRefused, onError])

  return (
    <View style={style} testID={testID}>
      {!isRefused && (
        <iframe
          // Another address in the same frame would be one more step for the browser's back button.
          key={`${loads} ${isText ? source.html : source.uri}`}
          ref={frame}
          title={title}
          sandbox={isText ? rights : `${rights} allow-same-origin`}
          allow="clipboard-write; encrypted-media; fullscreen; picture-in-picture"
          {...(isText ? { srcDoc: source.html } : { src: source.uri })}
          onLoad={onLoad}
          style={{ border: 0, width: '100%', height: '100%', flex: 1 }}
        />
      )}
    </View>
  )
}
