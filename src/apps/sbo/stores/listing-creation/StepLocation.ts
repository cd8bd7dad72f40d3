import type { ReferenceEntry } from '../../base/codes/ReferenceEntry'
import type { PlaceLevel } from '../places/SuggestedPlace'
import type { CodedText } from '../places/Suggestion'

/** Where the property is and of what type, as the first step of the newer editor has it. */
export interface StepLocation {
  /** What was chosen in the search. */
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
  /** The place has no township. */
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

/** The same with the township that the agent has typed, if the list lacks it. */
export const withTypedTownship = (location: StepLocation, typed: string | null): StepLocation =>
  typed === null ? location : { ...location, township: { nanoId: null, text: { en_GB: typed } } }

/** The map below the address, with its one pin. */
export interface StepMap {
  showMap: boolean
  mapLatitude: number | null
  mapLongitude: number | null
  markers: { coordinate: { latitude: number; longitude: number }; key: number; color: string }[]
  showPin: boolean
  markerKey: number
  /** The address that it stands for. */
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

/** What the chosen place, or the saved listing, makes of the step's fields. */
export interface StepFields {
  /** The place above the building, with the member that it is found under. */
  parent: (PlaceLevel & { level?: string }) | null
  disabledFields: string[]
  hiddenFields: string[]
  mandatoryFields: string[]
}

export const emptyFields: StepFields = { parent: null, disabledFields: [], hiddenFields: [], mandatoryFields: [] }
