import { common } from './common'
import { leads } from './leads'
import { listing } from './listing'
import { marketWatch } from './marketWatch'
import { people } from './people'
import { places } from './places'
import { quarlo } from './quarlo'
import { references } from './references'
import type { Subject } from './Subject'
import { user } from './user'

/** All that Sembrio's service answers. */
export const subjects: Subject[] = [common, user, references, listing, leads, marketWatch, quarlo, people, places]
