import type { FormatMessage } from '../contexts/useLocalize'
import { localeSingularOrMultiple } from './localeSingularOrMultiple'
import { numberWithCommas } from './numbers'

/** Formats a price in credits, such as "1,200 credits". */
export const creditsText = (credits: number, formatMessage: FormatMessage): string =>
  `${numberWithCommas(credits)} ${formatMessage({ id: localeSingularOrMultiple('listings.credits', credits) })}`
