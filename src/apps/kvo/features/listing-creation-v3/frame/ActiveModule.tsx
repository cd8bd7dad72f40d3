import type { ComponentType } from 'react'
import { Module } from '../../../base/constants/listingModules'
import { Description } from '../description/Description'
import { ListingType } from '../fields/ListingType'
import { UnitDetails } from '../fields/UnitDetails'
import { Gallery } from '../gallery/sections/Gallery'
import { Location } from '../location/Location'
import { Preview } from '../posting/Preview'
import { Price } from '../price/Price'
import type { ModuleName } from '../store/states'
import { useLcv3Selector } from '../store/useLcv3Store'

const screens: Readonly<Record<ModuleName, ComponentType>> = {
  [Module.ListingType]: ListingType,
  [Module.Location]: Location,
  [Module.UnitDetails]: UnitDetails,
  [Module.Price]: Price,
  [Module.Description]: Description,
  [Module.Gallery]: Gallery,
  [Module.Preview]: Preview
}

export function ActiveModule() {
  const name = useLcv3Selector(({ app }) => app.modules[app.activeModuleIndex]?.name)
  const Screen = screens[name ?? Module.ListingType]
  return <Screen />
}
