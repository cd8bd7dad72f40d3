import type { BuildProfile } from '@platform/build/BuildProfile'
import type { Region } from '../defaults'

/** Test data for calls to the services: the build, and IDs of records that exist in its market. */
export interface Setting {
  /** Returns an instance of an API class from the container. */
  get<T>(api: abstract new (...args: never[]) => T): T
  profile: BuildProfile
  /** "sg", "my" or "th"; Sembrio's is "my". */
  region: Region
  brand: 'kvo' | 'sbo'
  /** ID of the signed-in agent. */
  agentId: number
  umstId: string
  /** ID of one of the agent's active listings. */
  listingId: number
  /** ID of a photo of the listing with the ID `listingId`. */
  mediaId: number
  /** ID of a picture on the agent's own page. */
  agentMediaId: number
  projectId: number
  postalCode: string
}

/**
 * A call to a service, and the request that it must send: "GET path?query", the body, and additional headers. The value
 * "now" stands for the current time in ms.
 */
export type Operation = [
  call: () => Promise<unknown>,
  request: string,
  body?: unknown,
  headers?: Record<string, string>
]

export interface ServiceOperations {
  /** The name of the service and its base path, such as "ads-products/api". */
  address: string
  /** Query parameters and headers that the client adds to each request. */
  query?: Record<string, string>
  headers?: Record<string, string>
  /** For third-party services, which must not get the agent's token. */
  isAnonymous?: boolean
  operations: Operation[]
}

export type DescribeOperations = (setting: Setting) => ServiceOperations

/** Headers of the listing services if the app is in English. */
export const marketHeaders = ({ region, brand }: Setting) => ({
  'x-source': 'mobile',
  'x-region': region,
  'x-brand': brand,
  'accept-language': 'en-GB'
})
