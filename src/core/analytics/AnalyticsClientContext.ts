import { createContext } from 'react'

export interface EventSender {
  track(event: string, properties?: object): Promise<void>
}

/** The analytics client of the running flavour. */
export const AnalyticsClientContext = createContext<EventSender | null>(null)
