import { setTimeout as sleep } from 'node:timers/promises'
import { createSandbox } from '@sandbox/createSandbox'
import { type Market, type Platform, scriptFor } from './builds'
import { Engine, type Globals } from './Engine'
import { Connection } from './native/Connection'
import { installExpo } from './native/expo'
import { Files } from './native/files'
import { Gestures } from './native/Gestures'
import { NativeAlerts } from './native/NativeAlerts'
import { Notifications } from './native/Notifications'
import { OtherApps } from './native/OtherApps'
import { reactNativeModules, screen } from './native/reactNative'
import { installNitro, Memory } from './native/storage'
import { networking } from './native/uploads'
import { viewShot } from './native/viewShot'
import { type LinkTarget, WebPages } from './native/WebPages'
import { installWorklets } from './native/worklets'
import { find, isField, isScroller, nameOf, screenLines, type ViewQuery } from './shown'
import { type View, Views } from './Views'

/** A phone with the app installed. */
export class Phone {
  readonly sandbox = createSandbox()
  readonly files: Files
  readonly otherApps = new OtherApps()
  readonly connection: Connection
  readonly notifications: Notifications
  readonly #errors: string[] = []
  /** Errors that the journey expects the app to report. */
  expected?: RegExp
  readonly memory = new Memory()
  /** Purchases in the phone's app store that are paid, but not yet delivered. */
  readonly openPurchases = new Map<string, Globals>()
  #engine!: Engine
  #views!: Views
  #alerts!: NativeAlerts
  #gestures!: Gestures
  #webPages!: WebPages
  /** Modules of React Native that native code calls. */
  #callable: Record<string, () => Globals> = {}

  constructor(
    readonly platform: Platform,
    readonly market: Market
  ) {
    this.files = new Files(platform)
    this.connection = new Connection(platform, this.sandbox.fetch)
    this.notifications = new Notifications(platform, this.connection)
  }

  /** Starts or restarts the app. */
  async start(): Promise<void> {
    this.#engine?.end()
    const engine = new Engine(this.#errors)
    this.#engine = engine
    this.#views = new Views(engine, this.platform)
    this.#alerts = new NativeAlerts(engine)
    const openOwn = async (name: string) => this.#views.windows?.openOwn(name)
    this.files.openPicker = openOwn
    const emit = (event: string, values: unknown) => this.#callable.RCTDeviceEventEmitter!().emit(event, values)
    this.#gestures = new Gestures(engine, this.#views, emit)
    this.#webPages = new WebPages(engine, this.platform, this.#views)
    const modules = reactNativeModules(engine, this.platform, this.memory, this.#views, this.#alerts, {
      RNGestureHandlerModule: this.#gestures.module,
      ImageLoader: this.files.imageLoader(engine),
      RNCWebViewModule: this.#webPages.module,
      RNViewShot: viewShot(engine, this.#views, this.files),
      // Android's date and time dialogs: the agent confirms what they show.
      RNCDatePicker: confirmsDialog(engine, 'dateSetAction'),
      RNCTimePicker: confirmsDialog(engine, 'timeSetAction'),
      Networking: networking(engine, this.platform, this.connection.fetch, this.files, emit),
      ...this.otherApps.modules(engine, openOwn)
    })
    Object.assign(engine.globals, {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, get: () => Globals) => {
        this.#callable[name] = get
      },
      __turboModuleProxy: (name: string) => modules[name],
      nativeModuleProxy: modules
    })
    installWorklets(engine)
    installNitro(engine, this.memory)
    const reload = () => void this.start()
    await installExpo(engine, this, reload)
    engine.run(scriptFor(this.platform, this.market))
    this.#throwFaults()
    this.#callable.AppRegistry!().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true })
  }

  /** Ends the app, and throws the errors that have occurred. */
  end(): void {
    this.#engine.end()
    this.#throwFaults()
  }

  rejected(reason: unknown): void {
    this.#engine.reportError('Unhandled promise rejection', reason)
  }

  /** Waits until something is on the screen. */
  see(what: ViewQuery, near?: ViewQuery): Promise<View> {
    return this.until(nameOf(what), () => find(this.#views.roots, what, near))
  }

  /** Returns whether something is on the screen now. */
  shows(what: ViewQuery): boolean {
    return find(this.#views.roots, what) !== undefined
  }

  /** Waits until something has disappeared. */
  async gone(what: ViewQuery): Promise<void> {
    await this.until(`${nameOf(what)} to disappear`, () => !this.shows(what))
  }

  async press(what: ViewQuery, near?: ViewQuery): Promise<void> {
    await this.see(what, near)
    // Press no faster than a person can. The app ignores earlier presses, in case they belong to a double tap.
    await sleep(400)
    await this.until(`a pressable view at ${nameOf(what)}`, () => {
      const view = find(this.#views.roots, what, near)
      return view && (this.#gestures.press(view) || this.#views.press(view))
    })
  }

  /** Drags a list item to another position, `places` further down. */
  async drag(what: ViewQuery, places: number): Promise<void> {
    await this.see(what)
    await this.until(`a draggable item at ${nameOf(what)}`, () => {
      const view = find(this.#views.roots, what)
      return view && this.#gestures.drag(view, places)
    })
  }

  /** Types into a field, or into the one next to a title. */
  async type(what: ViewQuery, text: string): Promise<void> {
    const found = await this.see(what)
    const view = isField(found) ? found : find(this.#views.roots, isField, what)
    if (!view) throw new Error(`There is no field for ${nameOf(what)}`)
    const events = { topFocus: {}, topChange: { text, eventCount: 1 }, topEndEditing: { text }, topBlur: {} }
    for (const [type, event] of Object.entries(events)) {
      this.#views.send(view, type, event)
      await sleep(50)
    }
  }

  /** Presses a button in a native alert. */
  async answer(name: string): Promise<void> {
    const press = await this.until(`an alert with the button ${name}`, () => this.#alerts.open?.buttons.get(name))
    press()
  }

  /** Scrolls the list in front to its end, where lists load more. */
  async scrollToEnd(): Promise<void> {
    const scroller = await this.until('a list that scrolls', () => find(this.#views.roots, isScroller))
    this.#views.scroll(scroller, { x: 0, y: 9 * screen.height })
  }

  /** Opens a link from another app. */
  open(url: string): void {
    this.#callable.RCTDeviceEventEmitter!().emit('url', this.#engine.copy({ url }))
  }

  /** Follows a link in the web page that the app shows. Resolves to whether the page itself opens the link. */
  async follow(url: string, place: LinkTarget = 'page'): Promise<boolean> {
    const page = await this.until('a web page', () => this.#page)
    // The page needs a moment to load.
    await sleep(400)
    return this.#webPages.follow(page, url, place, event =>
      this.#callable.RNCWebViewMessagingModule!().onShouldStartLoadWithRequest(event)
    )
  }

  /** Ends the web page's process, as phones do when memory is short. Resolves to the URL that the page reloads. */
  async endPage(): Promise<string> {
    const ended = await this.until('a web page', () => this.#page)
    this.#webPages.end(ended)
    const page = await this.until('the web page to reload', () => this.#page?.tag !== ended.tag && this.#page)
    return page.props.newSource.uri
  }

  /** Fills the storage, so that nothing more can be saved. */
  fill(): void {
    this.memory.isFull = this.files.isFull = true
  }

  /** Switches to another app and back. */
  leaveAndReturn(): void {
    const emitter = this.#callable.RCTDeviceEventEmitter!()
    for (const state of ['background', 'active']) {
      emitter.emit('appStateDidChange', this.#engine.copy({ app_state: state }))
    }
  }

  /** Presses Android's back button. On iPhones, press the one on the screen. */
  back(): void {
    this.#callable.RCTDeviceEventEmitter!().emit('hardwareBackPress')
  }

  /** Waits until `check` returns something. Throws as soon as an error occurs in the app. */
  async until<T>(what: string, check: () => T | undefined | false): Promise<T> {
    // Count attempts, not seconds, because the app is slower on a busy machine, too.
    for (let attempts = 0; attempts < 300; attempts += 1) {
      this.#throwFaults()
      const result = check()
      if (result) return result
      await sleep(50)
    }
    throw new Error(`Timed out waiting for ${what}. The screen shows:\n${this.text()}`)
  }

  /** Returns the texts on the screen, one per line. */
  text(): string {
    return [...screenLines(this.#views.roots), this.#alerts.open?.text].filter(line => line?.trim()).join('\n')
  }

  get #page(): View | undefined {
    return find(this.#views.roots, ({ name }) => name === 'RNCWebView')
  }

  #throwFaults() {
    const errors = this.#errors.splice(0).filter(error => !this.expected?.test(error))
    if (errors.length) throw new Error(errors.join('\n\n'))
  }
}

const confirmsDialog = (engine: Engine, action: string) => ({
  open: async ({ value }: Globals) => engine.copy({ action, timestamp: value, utcOffset: 0 }),
  dismiss: async () => true
})
