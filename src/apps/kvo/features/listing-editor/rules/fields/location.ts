import { FieldName } from '@core/database/FieldName'
import { Countries, type Country } from '../../../../base/constants/build'
import { SerializerType as As } from '../../record/SerializerType'
import { FieldTypes } from '../FieldTypes'
import { FieldTags, ReferenceDataCodeType as From, TypeOfAttributes } from '../kinds'
import { type FieldTemplates, optionsFrom, storedAt } from './FieldTemplate'

/** Fields of the location step. The fields after `listingV3Toggle` are only for a building entered by hand. */
export const locationFields = (market: Country): FieldTemplates => ({
  location: {
    id: FieldName.LocationText,
    type: FieldTypes.Location,
    ...storedAt(As.PropertyLocation, '$.location.name'),
    validations: ['required']
  },
  [FieldTags.ExistingPostalCode]: {
    id: FieldName.ProjectLocationId,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.ExistingPostalCodeSerializerType, '$.location.postalCode'),
    formatter: FieldTags.ExistingPostalCode,
    attributes: ['addresses']
  },

  maskLocation: {
    id: FieldName.MaskLocation,
    type: FieldTypes.Checkbox,
    ...storedAt(As.FieldSerializerType, '$.location.maskLocation')
  },

  listingV3Toggle: { type: FieldTypes.ListingV3Toggle },

  propertyTypeGroup: {
    id: FieldName.PropertyType,
    type: FieldTypes.SlideUpDropdown,
    // In Singapore, this serializer also hides the exact location of houses and commercial property.
    ...storedAt(market === Countries.Sg ? As.NewPropertyTypeGroup : As.PropertyTypeGroup, '$.property.typeGroup'),
    // Pass no path, so that the options are never reloaded. Reloading them would enable the property types that are
    // disabled in this market.
    ...optionsFrom('propertyTypes', From.Field, ''),
    validations: ['required']
  },
  propertyType: {
    id: FieldName.PropertySubType,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.PropertyType, '$.property.typeCode'),
    ...optionsFrom('propertyTypes', From.DependentOnParent, '$.property.typeGroup'),
    validations: ['required', 'option']
  },
  postalCode: {
    id: FieldName.PostalCode,
    type: FieldTypes.Text,
    ...storedAt(As.Postcode, '$.location.postalCode'),
    validations: ['postal_code', 'postal_code_known']
  },

  [FieldTags.PropertyName]: {
    id: FieldName.PropertyName,
    type: FieldTypes.Text,
    ...storedAt(As.PropertyNewLocation, '$.location.name'),
    validations: ['required'],
    attributes: ['unknown_postal_code', TypeOfAttributes.AutofocusExceptionPropertyId]
  },
  alternateName: {
    id: FieldName.AlternatePropertyName,
    type: FieldTypes.Text,
    ...storedAt(As.FieldSerializerType, '$.property.alternateName')
  },
  [FieldTags.StreetName]: {
    id: FieldName.Street,
    type: FieldTypes.Text,
    ...storedAt(As.FieldSerializerType, '$.location.streetName1'),
    attributes: ['unknown_postal_code']
  },
  region: {
    id: FieldName.Region,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.RegionSerializerType, '$.location.regionCode'),
    ...optionsFrom('regions', From.GeoRegions),
    attributes: ['unknown_postal_code']
  },
  state: {
    id: FieldName.State,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.RegionSerializerType, '$.location.regionCode'),
    ...optionsFrom('regions', From.GeoRegions),
    validations: ['required']
  },
  [FieldTags.District]: {
    id: FieldName.District,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.District, '$.location.districtCode'),
    ...optionsFrom('districts', From.GeoDistricts, '$.location.regionCode'),
    attributes: ['unknown_postal_code']
  },
  city: {
    id: FieldName.City,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.District, '$.location.districtCode'),
    ...optionsFrom('districts', From.GeoDistricts, '$.location.regionCode'),
    validations: ['required']
  },
  [FieldTags.HdbState]: {
    id: FieldName.HdbEstate,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.FieldSerializerType, '$.location.hdbEstateCode'),
    ...optionsFrom('estates'),
    attributes: ['unknown_postal_code']
  },
  area: {
    id: FieldName.Township,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.FieldSerializerType, '$.location.areaCode'),
    ...optionsFrom('areas', From.GeoAreas, '$.location.districtCode')
  },
  townshipText: {
    id: FieldName.TownshipText,
    type: FieldTypes.Text,
    ...storedAt(As.FieldSerializerType, '$.location.areaText')
  },
  listingInTownship: {
    id: FieldName.ListingInTownship,
    type: FieldTypes.Checkbox,
    ...storedAt(As.FieldSerializerType, '$.location.isOutsideTownship')
  },
  googleMapsPlusCode: {
    id: FieldName.GoogleMapsPlusCode,
    type: FieldTypes.Text,
    ...storedAt(As.PlusCode, '$.location.googleMapsPlusCode'),
    validations: ['plus_code']
  },

  tenureResidential: {
    id: FieldName.Tenure,
    type: FieldTypes.Radio,
    ...storedAt(As.TenureCode, '$.property.tenureCode'),
    ...optionsFrom('tenureResidential', From.LocationTenure),
    attributes: ['unknown_postal_code', 'residential_only']
  },
  tenureCommercial: {
    id: FieldName.Tenure,
    type: FieldTypes.Radio,
    ...storedAt(As.TenureCode, '$.property.tenureCode'),
    ...optionsFrom('tenureCommercial', From.LocationTenure),
    attributes: ['unknown_postal_code', 'commercial_only']
  },
  [FieldTags.Top]: {
    id: FieldName.CompletionYear,
    type: FieldTypes.NumberTextField,
    ...storedAt(As.Year, '$.property.topYear'),
    validations: ['year'],
    attributes: ['unknown_postal_code']
  },
  developer: {
    id: FieldName.DeveloperName,
    type: FieldTypes.Text,
    ...storedAt(As.FieldSerializerType, '$.property.developer'),
    attributes: ['unknown_postal_code']
  },
  floors: {
    id: FieldName.ProjectFloors,
    type: FieldTypes.NumberTextField,
    ...storedAt(As.NumberTypeSerializer, '$.property.floors'),
    validations: ['whole_number'],
    attributes: ['unknown_postal_code']
  },
  facilitiesResidential: {
    id: FieldName.PropertyFacilities,
    type: FieldTypes.ToggleButtonGroupViewMore,
    ...storedAt(As.UnitFeatures, '$.property.amenities'),
    ...optionsFrom('amenities'),
    attributes: ['unknown_postal_code']
  }
})
