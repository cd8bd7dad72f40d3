import { View } from 'react-native'
import { Module } from '../../../base/constants/listingModules'
import { ComponentBuilder } from '../fields/ComponentBuilder'
import { fieldsConfigs, flow } from '../tables/market'
import { AIDescriptionGenerator } from './AIDescriptionGenerator'

export const Description = () => (
  <View style={{ gap: 24 }}>
    <AIDescriptionGenerator />
    <ComponentBuilder flow={flow[Module.Description]} fieldsConfig={fieldsConfigs[Module.Description]} />
  </View>
)
