import type { FormatMessage } from '../contexts/useLocalize'
import { localeSingularOrMultiple } from './localeSingularOrMultiple'
import { numberWithCommas } from './numbers'

/** A price as agents read it: "1,200 credits". */
export const creditsText = (credits: number, formatMessage: FormatMessage): string =>
  `${numberWithCommas(credits)} ${formatMessage({ id: localeSingularOrMultiple('listings.credits', credits) })}`
