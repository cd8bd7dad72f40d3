import { createContext, type ReactNode, useContext } from 'react'
import { NOOP } from '../../base/constants/common'

/** Renders the children of all gateways that belong to a `GatewayDestination`. */
export type Container = (children: ReactNode[]) => void

export interface GatewayOperations {
  /**
   * Reserves a position in the `GatewayDestination` with this name. Ignores `children`: pass them to `addChild`, with
   * the returned ID.
   */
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
