import type { ListingData } from './ListingData'
import type { AppState, EventsState, ListingState } from './states'

/** All dotted paths in a record. For lists, only the first item. */
type PathsOf<T> = {
  [K in keyof T & string]-?: NonNullable<T[K]> extends readonly (infer Item)[]
    ? K | `${K}.0` | (Item extends object ? `${K}.0.${keyof Item & string}` : never)
    : NonNullable<T[K]> extends object
      ? K | `${K}.${PathsOf<NonNullable<T[K]>>}`
      : K
}[keyof T & string]

/** Path of a field's value in the store. */
export type FieldPath =
  | `listing.data.${PathsOf<ListingData>}`
  | 'listing.isTemporaryProperty'
  | 'listing.isValidAlternateCeaRegistrationNumber'

export type EventPath = `events.${keyof EventsState}`

/** All paths in the store that can be watched. */
export type StorePath =
  | FieldPath
  | EventPath
  | `app.${keyof AppState}`
  | `listing.${keyof ListingState}`
  | 'globals.features'
  | 'globals.locale'
  | 'profile'
  | 'referenceData'
  | 'validationsData'

interface Root {
  listing: ListingState
  app: AppState
  events: EventsState
}

type At<T, P extends string> = P extends `${infer Name}.${infer Rest}`
  ? At<Member<NonNullable<T>, Name>, Rest>
  : Member<NonNullable<T>, P>

type Member<T, Name extends string> = T extends readonly (infer Item)[]
  ? Item | undefined
  : Name extends keyof T
    ? T[Name]
    : unknown

export type ValueAt<P extends StorePath> = At<Root, P>
