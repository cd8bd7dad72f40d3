import { setTimeout as sleep } from 'node:timers/promises'
import type { Engine } from '../Engine'
import { contents } from '../strict'
import type { View, Views } from '../Views'

/** In milliseconds, until a window that fades has gone. */
const fadingTime = 400

/**
 * The windows of an iPhone. It refuses one while another is open beside it or still fades away, and opens its own ones
 * below the app's sheets; the app hears of neither.
 */
export class Windows {
  #open: View[] = []
  #fading = 0

  constructor(
    readonly engine: Engine,
    readonly views: Views
  ) {}

  /** Looks at what has been drawn. */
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
        const other = isBeside ? 'is open beside it' : 'still fades away'
        this.engine.fault(`An iPhone never shows this window, since another one ${other}: ${contents(window)}`)
      }
      this.#open.push(window)
    }
  }

  /** The phone opens a window of its own. Waits until it can be seen. */
  async openOwn(name: string): Promise<void> {
    const isCovered = () => this.views.all().some(view => view.name === 'RNSFullWindowOverlay')
    for (let looks = 0; looks < 200 && isCovered(); looks += 1) await sleep(50)
    if (isCovered()) this.engine.fault(`On an iPhone, ${name} lies below a sheet that stays open`)
  }

  #fade() {
    this.#fading += 1
    setTimeout(() => {
      this.#fading -= 1
    }, fadingTime)
  }
}
