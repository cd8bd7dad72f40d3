import { View } from 'react-native'
import { Module } from '../../../base/constants/listingModules'
import { ComponentBuilder } from '../fields/ComponentBuilder'
import { useLcv3Selector } from '../store/useLcv3Store'
import { fieldsConfigs, flow } from '../tables/market'
import { LocationMap } from './LocationMap'

export function Location() {
  const hasBuilding = useLcv3Selector(({ listing }) => listing.isTemporaryProperty || listing.data.property.id !== null)
  return (
    <View style={{ gap: 24 }}>
      <ComponentBuilder flow={flow[Module.Location]} fieldsConfig={fieldsConfigs[Module.Location]} />
      {hasBuilding && <LocationMap />}
    </View>
  )
}
