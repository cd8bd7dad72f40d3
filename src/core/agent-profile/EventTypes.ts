export const EventTypes = { Online: 'online', Offline: 'offline' } as const
export type EventTypes = (typeof EventTypes)[keyof typeof EventTypes]
