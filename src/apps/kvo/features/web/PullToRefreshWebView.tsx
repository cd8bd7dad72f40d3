import { networkState } from '@platform/network/networkState'
import { injectViewId } from '@platform/react/injectViewId'
import { useLoadingCover } from '@platform/web-pages/useLoadingCover'
import { WebPage } from '@platform/web-pages/WebPage'
import type { WebPageHandle, WebPageProps } from '@platform/web-pages/WebPageProps'
import { useIsFocused } from '@react-navigation/native'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { RefreshControl, ScrollView, StyleSheet } from 'react-native'
import { Loader } from '../../kit/Loader'

export interface PullToRefreshWebViewHandle {
  /** Reloads the page and bypasses the caches. */
  forceRefresh(address?: string): void
  reload(): void
  send: WebPageHandle['send']
  /** Sets the URL that the web view intercepts. Does nothing on platforms whose web view can't intercept URLs. */
  setInterceptUrl(address: string): void
}

type InterceptingPage = WebPageHandle & { setInterceptUrl?: (address: string) => void }

interface PullToRefreshWebViewProps extends Omit<WebPageProps, 'source' | 'ref' | 'testID'> {
  id?: string
  source: { uri: string }
  isRefreshDisabled?: boolean
  isRefreshing?: boolean
  onRefresh?: () => void
  onInternetOff?: () => void
  ref?: Ref<PullToRefreshWebViewHandle>
}

/** A web page that reloads when it is pulled down. */
export function PullToRefreshWebView({
  id,
  source,
  isRefreshDisabled = false,
  isRefreshing = false,
  onRefresh,
  onInternetOff,
  onLoad,
  onError,
  phone,
  style,
  ref,
  ...page
}: PullToRefreshWebViewProps) {
  const view = useRef<InterceptingPage>(null)
  const [lastSourceUri, setLastSourceUri] = useState(source.uri)
  const [uri, setUri] = useState(source.uri)
  const [isAtTop, setAtTop] = useState(true)
  const [isLoading, setLoading] = useState(true)
  if (lastSourceUri !== source.uri) {
    setLastSourceUri(source.uri)
    setUri(source.uri)
  }

  useImperativeHandle(
    ref,
    () => ({
      forceRefresh(address = uri) {
        if (!address) return
        // Add the parameter that bypasses the caches before the "#". After it, the parameter would be part of the
        // fragment.
        const [page = '', ...place] = address.split('#')
        setUri([`${page}${page.includes('?') ? '&' : '?'}t=${Date.now()}`, ...place].join('#'))
        setLoading(true)
      },
      reload: () => view.current?.reload(),
      send: (event, record) => view.current?.send(event, record),
      setInterceptUrl: address => view.current?.setInterceptUrl?.(address)
    }),
    [uri]
  )
  useEffect(
    () => onInternetOff && networkState.observe(({ isConnected }) => isConnected === false && onInternetOff()),
    [onInternetOff]
  )
  useLoadingCover(isLoading, () => setLoading(false))

  const isFocused = useIsFocused()
  const canRefresh = isAtTop && !isRefreshDisabled
  return (
    <ScrollView
      style={style}
      contentContainerStyle={styles.page}
      bounces={!isRefreshDisabled && !isRefreshing}
      scrollEnabled={!isRefreshing}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl enabled={canRefresh} refreshing={isRefreshing} onRefresh={onRefresh} />}
    >
      <WebPage
        {...page}
        {...injectViewId(id)}
        ref={view}
        source={{ uri }}
        handlesBackButton={isFocused}
        onLoad={() => {
          setLoading(false)
          onLoad?.()
        }}
        onError={() => {
          setLoading(false)
          onError?.()
        }}
        style={styles.page}
        phone={{
          ...phone,
          onScroll(event) {
            setAtTop(event.nativeEvent.contentOffset.y === 0)
            phone?.onScroll?.(event)
          }
        }}
      />
      {isLoading && <Loader size="large" style={styles.loader} />}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, pointerEvents: 'none' }
})
