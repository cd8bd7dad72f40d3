import { createContext } from 'react'
import { NOOP } from '../constants/common'
import { useRequiredContext } from './useRequiredContext'

export interface ForceUpdateScreen {
  /** Blocks the app until the agent has installed an update. */
  show(): void
}

export const forceUpdateContext = createContext<ForceUpdateScreen>({ show: NOOP })

export const useForceUpdateScreen = () =>
  useRequiredContext(forceUpdateContext, 'useForceUpdateScreen must be used within a ForceUpdateProvider.')
