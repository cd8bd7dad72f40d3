import { type Locale, selectByMarket } from '../../../base/constants/build'
import type { RuleSet } from './RuleSet'

type Loader = () => Promise<{ default: RuleSet }>

const singapore: Loader = () => import('./singapore')
const malaysia: Loader = () => import('./malaysia')

/** Rule sets of the build's market, by the app's language. */
export const rulesApiResponse = selectByMarket<Record<Locale, Loader>>({
  sg: { en: singapore, th: singapore },
  my: { en: malaysia, th: malaysia },
  th: { en: () => import('./thailandEnglish'), th: () => import('./thailandThai') }
})
