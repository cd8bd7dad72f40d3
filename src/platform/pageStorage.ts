import { openPlainStore } from './plainStore'

const store = openPlainStore('web-pages')
const key = 'isToForget'

/** Makes the next web view delete what pages have stored. Only a web view can do that. */
export const schedulePageDataClearing = (): void => store.set(key, 'true')

/**
 * Must be called when the web view starts to load, since its native side doesn't exist before. On Android, this only
 * clears the cache.
 */
export function clearPageDataIn(view: { clearCache?: (withFiles: boolean) => void } | null): void {
  if (!view?.clearCache || store.get(key) === undefined) return
  view.clearCache(true)
  store.remove(key)
}
