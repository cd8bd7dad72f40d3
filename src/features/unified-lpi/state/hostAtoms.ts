import { atom } from 'jotai'
import type { ReactNode } from 'react'
import type { LpiEntrySource } from '../LpiEntrySource'

/** Values that the flavour passes when it opens the insights. */
export const listingIdAtom = atom('')
export const agentIdAtom = atom('')
export const isBuyerSearchEnabledAtom = atom(false)
export const entrySourceAtom = atom<LpiEntrySource | null>(null)
export const packageTypeAtom = atom('')
export const accountTypeAtom = atom('')
export const isAdProductsMappingEnabledAtom = atom(false)
export const onNavigateToLeadsAtom = atom<((listingId: string) => void) | null>(null)
export const onPostFeedbackAtom = atom<(() => void) | null>(null)
export const onErrorAtom = atom<((error: unknown) => void) | null>(null)
export const renderCoachmarkAtom = atom<(() => ReactNode) | null>(null)
