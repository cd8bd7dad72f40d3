import { Module } from '../../../base/constants/listingModules'
import { ComponentBuilder } from '../fields/ComponentBuilder'
import { fieldsConfigs, flow } from '../tables/market'

export const Location = () => (
  <ComponentBuilder flow={flow[Module.Location]} fieldsConfig={fieldsConfigs[Module.Location]} />
)
