export const EventFormats = {
  OpenHouse: 'open_house',
  Seminar: 'seminar',
  Others: 'others',
  Webinar: 'webinar'
} as const
export type EventFormats = (typeof EventFormats)[keyof typeof EventFormats]
