import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { wrapperListingsClientId } from './WrapperListingsModule'

export interface ReferenceItem {
  code: string
  description: string
  parentCode?: string
  parentName?: string
}

/** Options for a listing's fields, by type, such as "bedrooms". */
export type ReferenceData = Record<string, ReferenceItem[]>

@transient(wrapperListingsClientId)
export class ReferenceApi {
  constructor(private client: HttpClient) {}

  getReference(): Promise<ReferenceData> {
    return this.client.get('v1/references')
  }
}
