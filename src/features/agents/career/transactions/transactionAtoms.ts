import { atom } from 'jotai'
import { agentProfileAtom } from '../../state/profileAtoms'

/** The marketplace counts only transactions of the last three years. */
export const transactionDetailsAtom = atom(get => {
  const transactionHistory = get(agentProfileAtom)?.transactionHistory
  return { totalTransactions: Number(transactionHistory?.total ?? 0), transactionHistory }
})

export const agentTransactionTypeAtom = atom(get => get(agentProfileAtom)?.transactionHistory?.transactionType)
