import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { sf2ClientId } from './Sf2Module'

/** A place or project that matches a text. Older entries use other names for some fields. */
export interface Suggestion {
  objectId?: number | string
  /** Defaults to "PROPERTY". */
  objectType?: string
  displayType?: string
  displayText?: string
  name?: string
  displayDescription?: string
  address?: string
  properties?: { district?: string; propertyTypeGroup?: string; latitude?: number; longitude?: number }
  propertyTypeGroup?: string
  propertyType?: string
  totalWeight?: number
}

export type SearchResponse = Suggestion[] | { data?: Suggestion[] }

type Criterion = string | number | boolean | readonly (string | number)[] | null | undefined

@transient(sf2ClientId)
export class AutocompleteApi {
  constructor(private client: HttpClient) {}

  /** Searches with all criteria that are given. Lists are joined with commas. */
  search<T extends { [K in keyof T]: Criterion }>(criteria: T): Promise<SearchResponse> {
    const given = Object.entries<Criterion>(criteria).filter(([, value]) => value !== undefined && value !== null)
    return this.client.get('v1/autocomplete', {
      query: Object.fromEntries(given.map(([name, value]) => [name, String(value)]))
    })
  }
}
