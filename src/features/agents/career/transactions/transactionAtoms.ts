import { atom } from 'jotai'
import { agentProfileAtom } from '../../state/profileAtoms'

/** The agent's transactions of the last three years. The marketplace doesn't count older ones. */
export const transactionDetailsAtom = atom(get => {
  const transactionHistory = get(agentProfileAtom)?.transactionHistory
  return { totalTransactions: Number(transactionHistory?.total ?? 0), transactionHistory }
})

export const agentTransactionTypeAtom = atom(get => get(agentProfileAtom)?.transactionHistory?.transactionType)
