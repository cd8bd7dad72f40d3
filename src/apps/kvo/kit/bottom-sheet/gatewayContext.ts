import { createContext, type ReactNode, useContext } from 'react'
import { NOOP } from '../../base/constants/common'

/** Renders what a destination has received. */
export type Container = (children: ReactNode[]) => void

export interface GatewayOperations {
  /** Returns the ID of a new entry, which renders nothing yet. */
  register(name: string, children: ReactNode): string
  addChild(name: string, id: string, children: ReactNode): void
  clearChild(name: string, id: string): void
  unregister(name: string, id: string): void
  addContainer(name: string, container: Container): void
  removeContainer(name: string): void
}

export const gatewayContext = createContext<GatewayOperations>({
  register: () => '',
  addChild: NOOP,
  clearChild: NOOP,
  unregister: NOOP,
  addContainer: NOOP,
  removeContainer: NOOP
})

export const useGateway = () => useContext(gatewayContext)
