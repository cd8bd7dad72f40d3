import { BelowFold } from '@vimble/foundation/BelowFold'
import { useVimble } from '@vimble/packages/listing-creation'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { type TextKey, useTexts } from '../../texts/useTexts'
import { FieldLabel } from '../frame/FieldLabel'
import { Separator } from '../frame/Separator'
import * as address from './fields/AddressFields'
import * as building from './fields/BuildingFields'
import { MaskLocation } from './fields/MaskLocation'
import { PostalCode } from './fields/PostalCode'
import { PropertyAlternateName } from './fields/PropertyAlternateName'
import { PropertyFacilities } from './fields/PropertyFacilities'
import { PropertySubType, PropertyType, PropertyUnitType } from './fields/TypeFields'
import { GoogleMapPlusCode } from './map/GoogleMapPlusCode'
import { MapContainer } from './map/MapContainer'
import { LocationSearch } from './search/LocationSearch'

/** A group of fields. Each one hides itself if the listing doesn't need it. */
function Section({ title, children }: { title?: TextKey; children: ReactNode }) {
  const t = useTexts()
  const gap = useVimble().spacing('x4')
  return (
    <>
      {title && <Separator />}
      <View style={{ gap }}>
        {title && <FieldLabel isHeading>{t(title)}</FieldLabel>}
        {children}
      </View>
    </>
  )
}

const Property = () => (
  <Section>
    <LocationSearch />
    <PropertyAlternateName />
    <PropertyType />
    <PropertySubType />
    <PropertyUnitType />
  </Section>
)

const Address = () => (
  <Section title="location_address_title">
    <address.State />
    <address.City />
    <address.Township />
    <address.TownshipText />
    <address.ListingInTownship />
    <address.District />
    <address.HdbEstate />
    <address.Area />
    <PostalCode />
    <address.Street />
    <BelowFold>
      <GoogleMapPlusCode />
      <MapContainer />
      <MaskLocation />
    </BelowFold>
  </Section>
)

const Building = () => (
  <Section title="location_building_title">
    <building.Tenure />
    <building.LeaseYearRemaining />
    <building.TitleType />
    <building.LandTitleType />
    <building.BumiLot />
    <building.CompletionYear />
    <building.DeveloperName />
    <building.Direction />
    <PropertyFacilities />
  </Section>
)

export const views = { Property, Address, Building }
