import { analyticsClient } from '@platform/vendors/analytics'
import { LANGUAGE } from '../texts/translate'

interface EventOptions {
  action?: string | null
  category?: string | null
  label?: string | null
  eventData?: unknown
  metaData?: Record<string, unknown>
}

const ignore = () => undefined

/** Tracks users and their actions in the background, and ignores errors. */
export const SegmentAnalytics = {
  init(): void {},

  setUser(userId: string, traits?: Record<string, unknown>): void {
    analyticsClient().identify(userId, traits).catch(ignore)
  },

  clearUser(): void {
    analyticsClient()
      .userInfo.set(({ anonymousId }) => ({ anonymousId }))
      .catch(ignore)
  },

  event(name: string, { eventData, metaData, ...options }: EventOptions = {}): void {
    const named = (['action', 'category', 'label'] as const).filter(key => options[key] !== undefined)
    const properties = {
      ...Object.fromEntries(named.map(key => [key, options[key]])),
      ...(eventData ? { eventData } : {}),
      metaData: { language: LANGUAGE, ...metaData }
    }
    analyticsClient().track(name, properties).catch(ignore)
  },

  screen(name: string, properties?: Record<string, unknown>): void {
    analyticsClient()
      .screen(name, { name, ...properties })
      .catch(ignore)
  }
}
