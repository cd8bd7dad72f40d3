import type { ReferenceEntry } from '../../base/codes/ReferenceEntry'
import type { PlaceLevel } from '../places/SuggestedPlace'
import type { CodedText } from '../places/Suggestion'

/** Location and property type, as entered in the first step of the newer listing editor. */
export interface StepLocation {
  /** The place selected in the search. */
  location: PlaceLevel
  property: PlaceLevel
  state: PlaceLevel
  city: PlaceLevel
  township: PlaceLevel
  commercialLot: PlaceLevel
  postCode: string
  street: string
  propertyCategory: CodedText | null
  propertyGroup: CodedText
  propertyType: CodedText
  storey: CodedText | null
  block: string | null
  unit: string | null
  floor: string | null
  hideUnitFloorNumberDetails: boolean
  selectedPropertyTypeCode: number | null
  selectedPropertyGroupTypeCode: number | null
  selectedPropertyCategoryTypeCode: number | null
  storeyTypeCode: number | null
  buildingFacilities: CodedText[]
  /** Set if the place has no township. */
  disableTownshipCheck: boolean
}

export const emptyLevel = (): PlaceLevel => ({ nanoId: null, text: { en_GB: '' } })

export const getInitialLocation = (storeys?: readonly ReferenceEntry[] | null): StepLocation => ({
  location: emptyLevel(),
  property: emptyLevel(),
  state: emptyLevel(),
  city: emptyLevel(),
  township: emptyLevel(),
  commercialLot: emptyLevel(),
  postCode: '',
  street: '',
  propertyCategory: null,
  propertyGroup: { code: 0, description: '' },
  propertyType: { code: 0, description: '' },
  storey: null,
  block: null,
  unit: null,
  floor: null,
  hideUnitFloorNumberDetails: true,
  selectedPropertyTypeCode: null,
  selectedPropertyGroupTypeCode: null,
  selectedPropertyCategoryTypeCode: null,
  storeyTypeCode: storeys?.[0]?.code ?? null,
  buildingFacilities: [],
  disableTownshipCheck: false
})

/** Returns the location with a township entered by hand, if there is one. */
export const withTypedTownship = (location: StepLocation, typed: string | null): StepLocation =>
  typed === null ? location : { ...location, township: { nanoId: null, text: { en_GB: typed } } }

/** The map below the address, with a single pin. */
export interface StepMap {
  showMap: boolean
  mapLatitude: number | null
  mapLongitude: number | null
  markers: { coordinate: { latitude: number; longitude: number }; key: number; color: string }[]
  showPin: boolean
  markerKey: number
  /** The address that the pin marks. */
  address: string
}

export const emptyMap: StepMap = {
  showMap: false,
  mapLatitude: null,
  mapLongitude: null,
  markers: [],
  showPin: false,
  markerKey: 0,
  address: ''
}

/** Which fields of the step are disabled, hidden or mandatory for the selected place or the saved listing. */
export interface StepFields {
  /** The place that contains the property. `level` is a key such as "level3". */
  parent: (PlaceLevel & { level?: string }) | null
  disabledFields: string[]
  hiddenFields: string[]
  mandatoryFields: string[]
}

export const emptyFields: StepFields = { parent: null, disabledFields: [], hiddenFields: [], mandatoryFields: [] }
