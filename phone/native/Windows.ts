import { setTimeout as sleep } from 'node:timers/promises'
import type { Engine } from '../Engine'
import { contents } from '../strict'
import type { View, Views } from '../Views'

/** How long a window takes to fade out, in ms. */
const fadingTime = 400

/**
 * The modal windows of an iPhone. iOS refuses to show one while another is open beside it or still fading out, and
 * shows its own windows below the app's bottom sheets. The app isn't notified of either.
 */
export class Windows {
  #open: View[] = []
  #fading = 0

  constructor(
    readonly engine: Engine,
    readonly views: Views
  ) {}

  /** Updates the open windows after a render. */
  follow(): void {
    const shown = this.views.all().filter(({ name, props }) => /ModalHostView$/.test(name) && props.visible !== false)
    const isIn = (views: View[], { tag }: View) => views.some(each => each.tag === tag)
    for (const { props } of this.#open.filter(window => !isIn(shown, window))) {
      if (props.animationType && props.animationType !== 'none') this.#fade()
    }
    this.#open = this.#open.filter(window => isIn(shown, window))
    for (const window of shown.filter(each => !isIn(this.#open, each))) {
      const around = this.views.around(window)
      const isBeside = this.#open.some(each => !isIn(around, each))
      if (isBeside || this.#fading) {
        const other = isBeside ? 'is open beside it' : 'is still fading out'
        this.engine.reportError(`iPhones never show this window, because another one ${other}: ${contents(window)}`)
      }
      this.#open.push(window)
    }
  }

  /** Opens a window of the phone itself, such as a picker. Resolves once no bottom sheet covers it. */
  async openOwn(name: string): Promise<void> {
    const isCovered = () => this.views.all().some(view => view.name === 'RNSFullWindowOverlay')
    for (let attempts = 0; attempts < 200 && isCovered(); attempts += 1) await sleep(50)
    if (isCovered()) this.engine.reportError(`On iPhones, ${name} opens below a bottom sheet that stays open`)
  }

  #fade() {
    this.#fading += 1
    setTimeout(() => {
      this.#fading -= 1
    }, fadingTime)
  }
}
