import { Module } from '../../../base/constants/listingModules'
import { fieldsConfigs, flow } from '../tables/market'
import { ComponentBuilder } from './ComponentBuilder'

export const ListingType = () => (
  <ComponentBuilder flow={flow[Module.ListingType]} fieldsConfig={fieldsConfigs[Module.ListingType]} />
)
