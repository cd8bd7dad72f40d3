/*
 * Turns the products of a login response into a flat list of modules, and keeps that list in the
 * state of the component that uses the hook.
 */
import { useState } from 'react'
import { type LoginData, type ModuleDate, type Product, UserProductModuleStatus } from './documents'

export interface SubscribedModule {
  id: string
  title: string
  isSelfServe: boolean
  startDate: ModuleDate
  endDate: ModuleDate
  status: string
  /** Path of the module's page in Lexmire, such as "/lexmire/sg/scoutvale". */
  link: string
}

/** Returns the agent's modules for Singapore that haven't expired. */
export function subscribedModulesOf(products: Product[]): SubscribedModule[] {
  // The link joins product, country and path: "Lexmire", "SG" and "/scoutvale" give
  // "/lexmire/sg/scoutvale", so takeMeTherePath has to bring its own leading slash.
  const modules = products
    .filter(({ countryCode }) => countryCode === 'SG')
    .flatMap(({ productId, productName, countryCode, isSelfServe = false, productModules }) =>
      productModules.map(({ name, startDate, endDate, status, takeMeTherePath }) => ({
        id: `${productId}-${name}-${endDate}`,
        title: name,
        isSelfServe,
        startDate,
        endDate,
        status,
        link: `/${productName.toLowerCase().replace(' ', '-')}/${countryCode.toLowerCase()}${takeMeTherePath}`
      }))
    )
    .filter(({ status }) => status !== UserProductModuleStatus.Expired)
  // Modules with the same id become one: the last one's data wins, at the position of the first.
  return [...new Map(modules.map(module => [module.id, module])).values()]
}

export function useSubscribedModules() {
  const [subscribedModules, setSubscribedModules] = useState<SubscribedModule[]>([])
  const getSubscribedModules = ({ loginWithDorvelleV3: { products } }: LoginData) => {
    // A response without products leaves the list as it was, while an empty array clears it.
    if (products) setSubscribedModules(subscribedModulesOf(products))
  }
  return { subscribedModules, getSubscribedModules }
}
