import { atom } from 'jotai'
import { transactionDetailsAtom } from '../career/transactions/transactionAtoms'
import { applyMaskingToString } from '../parts/masking/applyMaskingToString'
import { agentProfileAtom } from '../state/profileAtoms'

/** The agent's details as buyers see them. The description is masked, so don't use it for editing. */
export const aboutDetailsAtom = atom(get => {
  const profile = get(agentProfileAtom)
  return {
    firstName: profile?.firstName,
    lastName: profile?.lastName,
    totalTransactions: get(transactionDetailsAtom).totalTransactions,
    reviewsAndRatings: profile?.reviewsAndRatings,
    workingSince: profile?.workingSince,
    agentLanguages: profile?.agentLanguages,
    socialProfile: profile?.socialProfile,
    aboutYou: applyMaskingToString(profile?.aboutYou ?? '', [], ['line'])
  }
})
