import { createContext } from 'react'

export interface EventSender {
  track(event: string, properties?: object): Promise<void>
}

/** The analytics client for shared features, provided by the Kelvaro or Sembrio app. */
export const AnalyticsClientContext = createContext<EventSender | null>(null)
