import { LIST } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import type { Query } from '../../kit/links/parseQuery'
import { links } from './links'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [LIST]: { queryParams?: Query & { queryInitTime?: number } } | undefined
  }
}

export const myListings: Feature = { links }
