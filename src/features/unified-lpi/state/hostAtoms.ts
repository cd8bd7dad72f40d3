import { atom } from 'jotai'
import type { ReactNode } from 'react'
import type { LpiEntrySource } from '../LpiEntrySource'

/** ID of the listing whose insights are shown. Kelvaro and Sembrio pass this value and all others in this file. */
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
