import { createContext } from 'react'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface ForceUpdateScreen {
  /** Covers the app until it has been updated. */
  show(): void
}

export const forceUpdateContext = createContext<ForceUpdateScreen>({ show: NOOP })

export const useForceUpdateScreen = () =>
  useRequiredContext(forceUpdateContext, 'useForceUpdateScreen must be used within a ForceUpdateProvider.')
