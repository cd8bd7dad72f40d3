import type { ProfileMedia } from '@core/agent-profile/AgentProfile'
import { EventFormats } from '@core/agent-profile/EventFormats'
import { EventTypes } from '@core/agent-profile/EventTypes'
import type { EventDraft } from '@core/agent-profile/ProfileEvent'
import { atom } from 'jotai'
import type { CardRecord } from '../../listings/cards/ListingCard'
import { getEndTimeSlots, getStartTimeSlots } from './eventTimes'

interface EventForm {
  type: EventTypes
  format: EventFormats | ''
  name: string
  description: string
  location: string
  /** Empty while the typed link is invalid. */
  link: string
  listing?: CardRecord
  thumbnail?: ProfileMedia
  startDate: string
  startTime: string
  endDate: string
  endTime: string
}

const empty: EventForm = {
  type: EventTypes.Offline,
  format: '',
  name: '',
  description: '',
  location: '',
  link: '',
  startDate: '',
  startTime: '',
  endDate: '',
  endTime: ''
}

/** The draft is kept until the event is published or the profile is closed. */
const formAtom = atom(empty)

const field = <Name extends keyof EventForm>(name: Name) =>
  atom(
    get => get(formAtom)[name],
    (get, set, value: EventForm[Name]) => set(formAtom, { ...get(formAtom), [name]: value })
  )

export const formatsOf = (type: EventTypes): EventFormats[] =>
  type === EventTypes.Online
    ? [EventFormats.Webinar, EventFormats.OpenHouse, EventFormats.Others]
    : [EventFormats.OpenHouse, EventFormats.Seminar, EventFormats.Others]

/**
 * Whether the event is online. Changing the type keeps the fields of the other type, in case the agent changes it back.
 */
export const eventTypeAtom = field('type')
/** Empty if the selected format isn't available for the event's type. */
export const eventFormatAtom = atom(
  get => {
    const { type, format } = get(formAtom)
    return format && formatsOf(type).includes(format) ? format : ''
  },
  (_get, set, format: EventFormats) => set(formAtom, form => ({ ...form, format }))
)
export const eventNameAtom = field('name')
export const eventDescriptionAtom = field('description')
export const eventLocationAtom = field('location')
export const eventLinkAtom = field('link')
export const eventListingAtom = field('listing')
export const eventThumbnailAtom = field('thumbnail')

type EventTimes = Pick<EventForm, 'startDate' | 'startTime' | 'endDate' | 'endTime'>

/** Start and end of the event. If a change moves the start past the end, the end is cleared. */
export const eventTimesAtom = atom(
  (get): EventTimes => get(formAtom),
  (get, set, change: Partial<EventTimes>) => {
    const previous = get(formAtom)
    const form = { ...previous, ...change }
    if (change.startDate && !change.endDate) {
      if (!getStartTimeSlots(change.startDate).includes(form.startTime)) form.startTime = ''
      // If the event lasts one day, move its end to the new day, too.
      if (!previous.endDate || previous.endDate === previous.startDate) form.endDate = change.startDate
    }
    const { startDate, startTime, endDate, endTime } = form
    if (startDate && startTime && endDate) {
      const slots = getEndTimeSlots(endDate, startDate, startTime)
      if (slots.length === 0) form.endDate = ''
      if (!slots.includes(endTime)) form.endTime = ''
    }
    set(formAtom, form)
  }
)

export const clearEventFormAtom = atom(null, (_get, set) => set(formAtom, empty))

/** Whether anything but the type and format has been entered. */
export const hasEventDraftAtom = atom(get => {
  const { type, format, ...entered } = get(formAtom)
  return Object.values(entered).some(Boolean)
})

/** The event as sent to the service. Undefined while a required field is empty. */
export const eventPayloadAtom = atom((get): EventDraft | undefined => {
  const { type, format: _, name, description, location, link, listing, thumbnail, ...times } = get(formAtom)
  const format = get(eventFormatAtom)
  const venue = (type === EventTypes.Online ? link : location).trim()
  if (!format || !name.trim() || !venue || !times.startDate || !times.startTime || !times.endDate || !times.endTime) {
    return undefined
  }
  const shownListing = format === EventFormats.OpenHouse ? listing : undefined
  const cover = shownListing?.media?.cover?.V550
  const picture = thumbnail ?? (cover ? { mediaUrl: cover, mimeType: 'image/jpeg' } : undefined)
  return {
    eventName: name.trim(),
    ...(description.trim() && { description: description.trim() }),
    eventType: type,
    eventFormat: format,
    ...(type === EventTypes.Online ? { link: venue } : { address: venue }),
    ...(shownListing?.id && { listingId: shownListing.id }),
    ...times,
    featuredMedia: picture ? [picture] : []
  }
})
