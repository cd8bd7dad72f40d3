import { common } from './common'
import { creditPacks } from './creditPacks'
import { credits } from './credits'
import { dashboard } from './dashboard'
import { editors } from './editors'
import { galleries } from './galleries'
import { leads } from './leads'
import { listing } from './listing'
import { management } from './management'
import { market } from './market'
import { marketWatch } from './marketWatch'
import { people } from './people'
import { placeLookups } from './placeLookups'
import { places } from './places'
import { quarlo } from './quarlo'
import { references } from './references'
import type { SchemaPart } from './SchemaPart'
import { specialists } from './specialists'
import { user } from './user'

export const schemaParts: SchemaPart[] = [
  common,
  user,
  references,
  listing,
  leads,
  marketWatch,
  quarlo,
  people,
  places,
  placeLookups,
  galleries,
  management,
  editors,
  credits,
  creditPacks,
  specialists,
  dashboard,
  market
]
