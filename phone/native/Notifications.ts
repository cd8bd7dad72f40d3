import type { SentNotification } from '@sandbox/pushNotifications'
import type { Platform } from '../builds'
import type { Engine, Globals } from '../Engine'
import type { Connection } from './Connection'
import { EventEmitter } from './expoClasses'

/** Modules that the library loads, but the app doesn't use. */
const unused = [
  'ExpoBadgeModule',
  'ExpoNotificationScheduler',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoBackgroundNotificationTasksModule',
  'ExpoTopicSubscriptionModule'
]

/** The phone's push notifications. */
export class Notifications {
  /** Whether the agent has allowed them. Undefined until they are asked. */
  isAllowed?: boolean
  /** How often the agent was asked to allow them. */
  askedCount = 0
  /** Notifications on the screen, or in the phone's list. */
  readonly shown: SentNotification[] = []
  /** Notifications that wait for the app to decide whether they are shown. */
  readonly #waiting = new Map<string, SentNotification>()
  /** The tap that started the app. */
  #startingTap?: Globals
  #lastTap?: Globals
  #tokenCount = 1
  #isRegistered = false
  /** Sends an event of a native module to the running app. */
  #emit: (module: string, event: string, value: unknown) => void = () => undefined

  constructor(
    readonly platform: Platform,
    readonly connection: Connection
  ) {}

  /** Receives a notification while the app is open. The app decides whether to show it. */
  receive(sent: SentNotification): void {
    if (!this.#isRegistered || sent.token !== this.#token) return
    const notification = notificationOf(sent)
    this.#waiting.set(sent.url, sent)
    this.#emit('ExpoNotificationsEmitter', 'onDidReceiveNotification', notification)
    this.#emit('ExpoNotificationsHandlerModule', 'onHandleNotification', { id: sent.url, notification })
  }

  /** Taps a notification. If the app is closed, start it afterwards. */
  tap(sent: SentNotification, isClosed = false): void {
    const tap = {
      actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
      notification: notificationOf(sent)
    }
    if (isClosed) {
      this.#startingTap = tap
      return
    }
    this.#lastTap = tap
    const report = () => this.#emit('ExpoNotificationsEmitter', 'onDidReceiveNotificationResponse', tap)
    report()
    // On Android, both the app's own activity and Expo report it.
    if (this.platform === 'android') report()
  }

  modules(engine: Engine): Globals {
    const { platform } = this
    const isIos = platform === 'ios'
    this.#lastTap = this.#startingTap
    // Android delivers this tap again whenever the app reloads.
    if (isIos) this.#startingTap = undefined
    const emitters: Record<string, EventEmitter> = {}
    this.#emit = (module, event, value) => emitters[module]?.emit(event, engine.copy(value))

    const permission = async () => {
      const { isAllowed } = this
      // Until the agent is asked, Android reports that notifications are off.
      const status = isAllowed ? 'granted' : isIos && isAllowed === undefined ? 'undetermined' : 'denied'
      return engine.copy({ status, granted: !!isAllowed, canAskAgain: !isAllowed, expires: 'never' })
    }
    const members: Globals = {
      ExpoNotificationPermissionsModule: {
        getPermissionsAsync: permission,
        requestPermissionsAsync: async () => {
          if (!isIos || this.isAllowed === undefined) this.askedCount += 1
          this.isAllowed ??= true
          return permission()
        }
      },
      ExpoPushTokenManager: {
        getDevicePushTokenAsync: async () => {
          if (!this.connection.isOn) {
            // iPhones wait until they are online.
            if (isIos) return new Promise(() => undefined)
            throw new engine.globals.Error('Fetching the token failed')
          }
          this.#isRegistered = true
          this.#emit('ExpoPushTokenManager', 'onDevicePushToken', { devicePushToken: this.#token })
          return this.#token
        },
        unregisterForNotificationsAsync: async () => {
          // Only iPhones can do this without a connection. They keep the token.
          if (!isIos && !this.connection.isOn) throw new engine.globals.Error('Unregistering failed')
          this.#isRegistered = false
          if (!isIos) this.#tokenCount += 1
        }
      },
      ExpoNotificationsEmitter: {
        getLastNotificationResponse: () => engine.copy(this.#lastTap ?? null),
        clearLastNotificationResponse: () => {
          this.#lastTap = undefined
        }
      },
      ExpoNotificationsHandlerModule: {
        handleNotificationAsync: async (id: string, { shouldShowBanner }: Globals) => {
          const sent = this.#waiting.get(id)
          if (sent && shouldShowBanner && this.isAllowed) this.shown.push(sent)
        }
      },
      ExpoNotificationPresenter: {
        dismissAllNotificationsAsync: async () => void this.shown.splice(0)
      },
      ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
      NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
      ...Object.fromEntries(unused.map(name => [name, {}]))
    }
    for (const [name, module] of Object.entries(members)) {
      const events = new EventEmitter()
      emitters[name] = events
      Object.assign(module, {
        __expo_module_name__: name,
        addListener: (event: string, listener: () => void) => events.addListener(event, engine.guard(listener)),
        emit: (event: string, value: unknown) => events.emit(event, value)
      })
    }
    return members
  }

  get #token() {
    return `token ${this.#tokenCount}`
  }
}

const notificationOf = ({ title, body, url }: SentNotification): Globals => ({
  date: 1,
  request: { identifier: url, trigger: { type: 'push' }, content: { title, body, data: { url } } }
})
