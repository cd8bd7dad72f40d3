import { Module } from '../../../base/constants/listingModules'
import { ComponentBuilder } from '../fields/ComponentBuilder'
import { fieldsConfigs, flow } from '../tables/market'

export const Price = () => <ComponentBuilder flow={flow[Module.Price]} fieldsConfig={fieldsConfigs[Module.Price]} />
