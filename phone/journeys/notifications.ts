import { setTimeout as sleep } from 'node:timers/promises'
import { receiveLead } from '@sandbox/leads/arrivals'
import { pushTargets, type SentNotification, sentNotifications } from '@sandbox/pushNotifications'
import { expect } from '../fixtures'
import type { Phone } from '../Phone'
import type { ViewQuery } from '../shown'
import { agentOf } from './signIn'

/** Waits until the service sends the agent's notifications to the phone. */
export const registered = (phone: Phone) => phone.until('a push token', () => pushTargets(phone.sandbox.world).size > 0)

/** Waits until the service no longer sends notifications to the phone. */
export const unregistered = (phone: Phone) =>
  phone.until('the push token to be withdrawn', () => pushTargets(phone.sandbox.world).size === 0)

/** Gives the agent a new lead. Returns the notification that the service sends. */
function notify(phone: Phone, name: string): SentNotification {
  const { world } = phone.sandbox
  receiveLead(world, new Date(), agentOf(phone), { name })
  return sentNotifications(world).at(-1)!
}

/** Checks that notifications open new leads while the app is open, and after it was closed, but only once. */
export async function expectLeadsToOpen(phone: Phone, home: ViewQuery, details: ViewQuery): Promise<void> {
  const { notifications } = phone
  await registered(phone)
  expect(notifications.askedCount).toBe(1)

  const first = notify(phone, 'Mia Meanwhile')
  notifications.receive(first)
  await phone.until('the banner', () => notifications.shown.includes(first))
  notifications.tap(first)
  await phone.see(details)
  await phone.see({ text: 'Mia Meanwhile' })

  notifications.tap(notify(phone, 'Dana Newman'), true)
  await phone.start()
  await phone.see(details)
  await phone.see({ text: 'Dana Newman' })

  await phone.start()
  await phone.see(home)
  // Links open a second after the home screen.
  await sleep(2000)
  expect(phone.shows(details)).toBe(false)
}
