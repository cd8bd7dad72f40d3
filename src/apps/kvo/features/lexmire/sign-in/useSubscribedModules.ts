import { useState } from 'react'
import { type LoginData, type ModuleDate, type Product, UserProductModuleStatus } from './documents'

export interface SubscribedModule {
  id: string
  title: string
  isSelfServe: boolean
  startDate: ModuleDate
  endDate: ModuleDate
  status: string
  /** The module's page in Lexmire, as in "/lexmire/sg/scoutvale". */
  link: string
}

/** What the agent has in Singapore and has not run out. */
export function subscribedModulesOf(products: Product[]): SubscribedModule[] {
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
  return [...new Map(modules.map(module => [module.id, module])).values()]
}

export function useSubscribedModules() {
  const [subscribedModules, setSubscribedModules] = useState<SubscribedModule[]>([])
  const getSubscribedModules = ({ loginWithDorvelleV3: { products } }: LoginData) => {
    if (products) setSubscribedModules(subscribedModulesOf(products))
  }
  return { subscribedModules, getSubscribedModules }
}
