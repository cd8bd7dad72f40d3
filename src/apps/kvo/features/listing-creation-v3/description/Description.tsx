import { Module } from '../../../base/constants/listingModules'
import { ComponentBuilder } from '../fields/ComponentBuilder'
import { fieldsConfigs, flow } from '../tables/market'

export const Description = () => (
  <ComponentBuilder flow={flow[Module.Description]} fieldsConfig={fieldsConfigs[Module.Description]} />
)
