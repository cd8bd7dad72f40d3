/*
 * Stands in for the dialog modules of iOS and Android, and keeps the dialog as data in `open`
 * instead of drawing it. Both forms of request are reduced to pairs of key and name, from which
 * `#show` makes one function per button. Calling it closes the dialog and reports the key to the
 * app.
 */
import type { Engine, Globals } from '../Engine'

/** The native dialogs in front of the app (`Alert`). */
export class NativeAlerts {
  /** The newest open dialog: its text, and what each button does. */
  open?: { text: string; buttons: Map<string, () => void> }

  constructor(readonly engine: Engine) {}

  get modules(): Globals {
    return { AlertManager: this.#ios, DialogManagerAndroid: this.#android }
  }

  #ios = {
    alertWithArgs: ({ title, message, buttons }: Globals, press: (key: number) => void) =>
      // iOS adds a button if there is none.
      this.#show([title, message], buttons.length ? buttons.flatMap(Object.entries) : [['0', 'OK']], press)
  }

  #android = {
    getConstants: () => ({
      buttonClicked: 'buttonClicked',
      dismissed: 'dismissed',
      buttonPositive: -1,
      buttonNegative: -2,
      buttonNeutral: -3
    }),
    showAlert: (config: Globals, _failed: () => void, act: (action: string, key: number) => void) => {
      const { title, message, buttonPositive, buttonNegative, buttonNeutral } = config
      // Keys are given before buttons without a name are dropped, so the neutral button at index 2
      // has -1 - 2 = -3 even if it is the only one.
      const buttons = [buttonPositive, buttonNegative, buttonNeutral].map((name, index) => [-1 - index, name] as const)
      this.#show(
        [title, message],
        buttons.filter(([, name]) => name),
        key => act('buttonClicked', key)
      )
    }
  }

  #show(texts: string[], buttons: (readonly [key: string | number, name: string])[], press: (key: number) => void) {
    const close = (key: number) => () => {
      // Cleared before the app hears of the press, because its handler may open the next dialog at
      // once, and that one must stay.
      this.open = undefined
      this.engine.guard(press)(key)
    }
    this.open = {
      text: texts.filter(Boolean).join('\n'),
      buttons: new Map(buttons.map(([key, name]) => [name, close(Number(key))]))
    }
  }
}
