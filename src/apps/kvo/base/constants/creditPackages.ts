import type { Country } from './build'

/** Subscription packages that allow agents to buy credits in the app. An empty list allows all packages. */
const packagesWithPurchases: Record<Country, readonly string[]> = {
  sg: [
    'STANDARD',
    'ADVANCE',
    'PREMIER',
    'BUSINESS',
    'BRONZE',
    'SILVER',
    'SILVER_P',
    'GOLD',
    'GOLD_P',
    'PLATINUM',
    'PLATINUM_P',
    'WELCOME'
  ],
  my: [],
  th: []
}

export function isInAppPurchaseEnabled(packageCode: string | null | undefined, country: Country): boolean {
  if (!packageCode) return false
  const allowed = packagesWithPurchases[country]
  return allowed.length === 0 || allowed.includes(packageCode)
}
