import { openPlainStore } from './plainStore'

const store = openPlainStore('web-pages')
const key = 'isToForget'

/** What pages have stored is still there. Phones let only a web view remove it, so the next one does. */
export const forgetPages = (): void => store.set(key, 'true')

/** Called when the web view begins to load: before that, there is nothing native that could. On Android, only the cache goes. */
export function forgetIn(view: { clearCache?: (withFiles: boolean) => void } | null): void {
  if (!view?.clearCache || store.get(key) === undefined) return
  view.clearCache(true)
  store.remove(key)
}
