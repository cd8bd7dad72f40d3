import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Keyboard, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { openExternally } from '../links/outsideLinks'
import { watchBackPresses } from '../navigation/backPresses'
import { pageOrigin } from './pageOrigin'
import { clearPageDataIn } from './pageStorage'
import type { WebPageProps } from './WebPageProps'

/** Whether the web view can show a URL. URLs with other schemes belong to other apps. */
const isPage = (address: string) => /^(https?|about|blob|data):/i.test(address)

/** Shows an external page inside the app. */
export function WebPage(props: WebPageProps) {
  const {
    source,
    title,
    onMessage,
    acceptsMessagesFrom,
    onTyping,
    onLoad,
    onError,
    handlesBackButton = false,
    phone: { headers, shouldNavigate, onNavigate, opensInThisView, ...phone } = {},
    ref,
    ...rest
  } = props
  const view = useRef<WebView<object>>(null)
  const canGoBack = useRef(false)
  /** Whether the page has failed with an HTTP error. The next load event is then that of the site's error page. */
  const hasFailed = useRef(false)
  /** The current URL, and whether the page is being restored after its process was killed. */
  const currentPage = useRef({ address: '', isRestored: false })
  /** `run` is the number of restarts. After a restart, the page opens at `resumeUrl` instead of `initialUrl`. */
  const [{ run, resumeUrl, initialUrl }, setRestartState] = useState<{
    run: number
    resumeUrl?: string
    initialUrl?: string
  }>({
    run: 0
  })
  const isHtml = 'html' in source
  const origin = isHtml && source.baseUrl ? pageOrigin({ uri: source.baseUrl }) : pageOrigin(source)
  const isRefused = origin === undefined

  useImperativeHandle(
    ref,
    () => ({
      reload: () => view.current?.reload(),
      send(event, record) {
        const custom = `new CustomEvent(${JSON.stringify(event)},{detail:${JSON.stringify(record)}})`
        view.current?.injectJavaScript(
          `if(location.origin===${JSON.stringify(origin)})document.dispatchEvent(${custom});true`
        )
      },
      run: script => view.current?.injectJavaScript(`${script};true`)
    }),
    [origin]
  )
  useEffect(() => {
    if (isRefused) onError?.()
  }, [isRefused, onError])
  useEffect(() => {
    if (!onTyping) return
    const subscription = Keyboard.addListener('keyboardDidShow', onTyping)
    return () => subscription.remove()
  }, [onTyping])
  useEffect(() => {
    if (!handlesBackButton) return
    return watchBackPresses(() => {
      if (canGoBack.current) view.current?.goBack()
      return canGoBack.current
    })
  }, [handlesBackButton])
  if (isRefused) return <View {...rest} />

  // Phones kill the page's process when memory is short.
  const restart = () => {
    const { address, isRestored } = currentPage.current
    // If a restored page is killed before it has loaded, its URL may be the cause, so don't restore it again.
    const canRestore = !isHtml && !isRestored && pageOrigin({ uri: address }) === origin
    setRestartState(({ run }) => ({ run: run + 1, ...(canRestore && { resumeUrl: address, initialUrl: source.uri }) }))
    currentPage.current.isRestored = canRestore
    canGoBack.current = hasFailed.current = false
  }
  const openWindow = (address: string) => {
    if (isPage(address) && shouldNavigate?.(address, { title: '', loading: false }) === false) return
    const site = pageOrigin({ uri: address.replace(/^blob:/, '') })
    if (site && (opensInThisView ? opensInThisView(site) : site === origin))
      view.current?.injectJavaScript(`location.assign(${JSON.stringify(address)});true`)
    else void openExternally(address)
  }
  return (
    <WebView<object>
      {...rest}
      {...phone}
      key={run}
      ref={view}
      aria-label={title}
      source={isHtml ? source : { uri: (source.uri === initialUrl && resumeUrl) || source.uri, headers }}
      // With a stricter whitelist, the library itself would open other apps, even for frames that the agent hasn't
      // touched.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, title, loading, isTopFrame }) => {
        // On Android, this is only called for the page itself, not for frames, and `isTopFrame` is undefined.
        const isInFrame = isTopFrame === false
        if (isPage(url)) return isInFrame || (shouldNavigate?.(url, { title, loading }) ?? true)
        if (!isInFrame) void openExternally(url)
        return false
      }}
      onOpenWindow={({ nativeEvent }) => openWindow(nativeEvent.targetUrl)}
      onLoadStart={() => clearPageDataIn(view.current)}
      onNavigationStateChange={state => {
        canGoBack.current = state.canGoBack
        currentPage.current.address = state.url
        onNavigate?.(state.url)
      }}
      onLoad={() => {
        currentPage.current.isRestored = false
        if (!hasFailed.current) onLoad?.()
        hasFailed.current = false
      }}
      onError={onError}
      onHttpError={({ nativeEvent }) => {
        // CAPTCHA pages come with this status.
        if (nativeEvent.statusCode === 403) return
        hasFailed.current = true
        onError?.()
      }}
      onContentProcessDidTerminate={restart}
      onRenderProcessGone={restart}
      renderError={() => <View />}
      onMessage={
        onMessage &&
        (({ nativeEvent: { url, data } }) => {
          const sender = pageOrigin({ uri: url }) ?? 'null'
          if (acceptsMessagesFrom ? acceptsMessagesFrom(sender) : sender === origin) onMessage(data)
        })
      }
    />
  )
}
