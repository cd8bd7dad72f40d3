import type { ComponentType } from 'react'
import { Description } from '../description/Description'
import { ListingType } from '../fields/ListingType'
import { UnitDetails } from '../fields/UnitDetails'
import { Gallery } from '../gallery/sections/Gallery'
import { Location } from '../location/Location'
import { Preview } from '../posting/Preview'
import { Price } from '../price/Price'
import { useStoreValue } from '../store/useLcv3Store'

/** In the order of the modules. */
const screens: readonly ComponentType[] = [ListingType, Location, UnitDetails, Price, Description, Gallery, Preview]

export function ActiveModule() {
  const Screen = screens[useStoreValue('app.activeModuleIndex')] ?? ListingType
  return <Screen />
}
