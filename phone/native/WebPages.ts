import type { Platform } from '../builds'
import type { Engine, Globals } from '../Engine'
import type { View, Views } from '../Views'

/** Where a link opens: in the page itself, in an iframe, or in a new window. */
export type LinkTarget = 'page' | 'frame' | 'window'

/** Web pages that the app shows. iOS and Android report navigation in different ways. */
export class WebPages {
  #lock = 0
  #isAllowed = false

  constructor(
    readonly engine: Engine,
    readonly platform: Platform,
    readonly views: Views
  ) {}

  module = {
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean, lock: number) => {
      if (lock === this.#lock) this.#isAllowed = isAllowed
    }
  }

  /** Ends the page's process, as phones do when memory is short. */
  end(view: View): void {
    if (this.platform === 'ios') this.views.send(view, 'topContentProcessDidTerminate', { target: view.tag })
    else this.views.send(view, 'topRenderProcessGone', { didCrash: false })
  }

  /** Returns whether the page itself opens the link. */
  follow(view: View, url: string, place: LinkTarget, toAndroidModule: (event: Globals) => void): boolean {
    const state = { target: view.tag, url, title: 'A page', loading: false, canGoBack: true, canGoForward: false }
    if (place === 'window') {
      if (view.props.hasOnOpenWindowEvent) this.views.send(view, 'topOpenWindow', { targetUrl: url })
      return false
    }
    // Android loads pages in iframes without asking the app.
    if (this.platform === 'android' && place === 'frame' && url.startsWith('http')) return true
    this.#lock += 1
    this.#isAllowed = false
    const asked = { ...state, lockIdentifier: this.#lock }
    if (this.platform === 'ios') {
      const more = { navigationType: 'click', isTopFrame: place === 'page', hasTargetFrame: true }
      this.views.send(view, 'topShouldStartLoadWithRequest', { ...asked, ...more })
    } else {
      toAndroidModule(this.engine.copy({ nativeEvent: asked, messagingModuleName: view.props.messagingModuleName }))
    }
    if (this.#isAllowed && place === 'page')
      for (const type of ['topLoadingStart', 'topLoadingFinish']) this.views.send(view, type, state)
    return this.#isAllowed
  }
}
