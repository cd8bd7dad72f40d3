import type { ListingData } from './ListingData'
import type { AppState, EventsState, ListingState } from './states'

/** Every dotted path within a record; of a list, its first place. */
type PathsOf<T> = {
  [K in keyof T & string]-?: NonNullable<T[K]> extends readonly (infer Item)[]
    ? K | `${K}.0` | (Item extends object ? `${K}.0.${keyof Item & string}` : never)
    : NonNullable<T[K]> extends object
      ? K | `${K}.${PathsOf<NonNullable<T[K]>>}`
      : K
}[keyof T & string]

/** Where a field keeps its value. */
export type FieldPath =
  | `listing.data.${PathsOf<ListingData>}`
  | 'listing.isTemporaryProperty'
  | 'listing.isValidAlternateCeaRegistrationNumber'

export type EventPath = `events.${keyof EventsState}`

/** What else of the store can be watched. */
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

/** What stands at a path. */
export type ValueAt<P extends StorePath> = At<Root, P>
