import type { Platform } from '../builds'
import type { Engine, Globals } from '../Engine'
import type { View, Views } from '../Views'

/** Where a link stands that is followed in a page: in the page itself, in a frame of others, or for a new window. */
export type LinkPlace = 'page' | 'frame' | 'window'

/** The pages of others that the app shows: each phone tells in its own way where their links lead. */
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

  /** Says whether the page goes there itself. */
  follow(view: View, url: string, place: LinkPlace, toAndroidModule: (event: Globals) => void): boolean {
    const state = { target: view.tag, url, title: 'A page', loading: false, canGoBack: true, canGoForward: false }
    if (place === 'window') {
      if (view.props.hasOnOpenWindowEvent) this.views.send(view, 'topOpenWindow', { targetUrl: url })
      return false
    }
    // Android lets frames load pages without a question.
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
