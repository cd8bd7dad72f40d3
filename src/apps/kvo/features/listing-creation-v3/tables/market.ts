import { selectByMarket } from '../../../base/constants/build'
import { Module } from '../../../base/constants/listingModules'
import type { ModuleName } from '../store/states'
import type { FieldsConfig, Flow } from './FieldConfig'
import { descriptionConfig, descriptionFlow } from './singapore/description'
import { listingTypeConfig, listingTypeFlow } from './singapore/listingType'
import { locationConfig, locationFlow } from './singapore/location'
import { priceConfig, priceFlow } from './singapore/price'
import { unitDetailsConfig, unitDetailsFlow } from './singapore/unitDetails'

const singapore: Flow = {
  [Module.ListingType]: listingTypeFlow,
  [Module.Location]: locationFlow,
  [Module.UnitDetails]: unitDetailsFlow,
  [Module.Price]: priceFlow,
  [Module.Description]: descriptionFlow,
  [Module.Gallery]: [],
  [Module.Preview]: []
}

/** The other markets don't use this flow. */
const empty: Flow = {
  [Module.ListingType]: [],
  [Module.Location]: [],
  [Module.UnitDetails]: [],
  [Module.Price]: [],
  [Module.Description]: [],
  [Module.Gallery]: [],
  [Module.Preview]: []
}

/** The fields of each module in this market, in order. */
export const flow: Flow = selectByMarket({ sg: singapore, my: empty, th: empty })

const configs: { readonly [M in ModuleName]?: FieldsConfig } = {
  [Module.ListingType]: listingTypeConfig,
  [Module.Location]: locationConfig,
  [Module.UnitDetails]: unitDetailsConfig,
  [Module.Price]: priceConfig,
  [Module.Description]: descriptionConfig
}

/** The field configs of each module, by field key. */
export const fieldsConfigs: { readonly [M in ModuleName]?: FieldsConfig } = selectByMarket({
  sg: configs,
  my: {},
  th: {}
})
