import { Module } from '../../../base/constants/listingModules'
import { fieldsConfigs, flow } from '../tables/market'
import { ComponentBuilder } from './ComponentBuilder'

export const UnitDetails = () => (
  <ComponentBuilder flow={flow[Module.UnitDetails]} fieldsConfig={fieldsConfigs[Module.UnitDetails]} />
)
