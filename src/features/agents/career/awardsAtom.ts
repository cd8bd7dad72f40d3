import { atom } from 'jotai'
import { agentProfileAtom } from '../state/profileAtoms'

const monthAndYear = new Intl.DateTimeFormat('en-US', { month: 'short', year: 'numeric' })

/** Formats the date in English, like the names of awards. Empty if the award has no date. */
export const getFormattedDateForAwards = (month = 0, year = 0): string =>
  month && year ? monthAndYear.format(new Date(year, month - 1, 1)) : ''

export const agentAwardsAtom = atom(get =>
  get(agentProfileAtom)?.agentAwards?.map(award => ({
    ...award,
    id: String(award.id),
    date: getFormattedDateForAwards(award.issuedMonth, award.issuedYear)
  }))
)
