import { settings } from '@platform/build/settings'
import { Application } from '../../../base/services/Application'

interface CreditToggles {
  isCreditFlattening?: boolean | null
  isUAPEnabled?: boolean | null
}

const store = `${settings.sembrioStoreId}${Application.isInternal ? '.internal' : ''}`

// Prices are in ringgit.
const featured = { id: `${store}.featurecredits`, title: '13 Featured Credits', subtitle: 'MYR 299.90', price: 299.9 }
const ad = { id: `${store}.adcredits`, title: '20 Ad Credits', subtitle: 'MYR 74.90', price: 74.9 }
const universal = {
  id: `${store}.universalcredits`,
  title: '100 Universal Credits',
  subtitle: 'MYR 619.90',
  price: 619.9
}

/** Returns the credit packs that the app store offers this agent. */
export function iAPOptions({ isCreditFlattening, isUAPEnabled }: CreditToggles) {
  if (isUAPEnabled) return [universal]
  return isCreditFlattening ? [ad] : [featured, ad]
}
