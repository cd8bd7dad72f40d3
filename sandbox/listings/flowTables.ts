import { defaultGalleryLimits } from '@feature/listing-creation/gallery/galleryLimits'
import type { Option, ValidationsData } from '@kvo/features/listing-creation-v3/store/ReferenceData'
import type { ReferenceItem } from '@service/wrapper-listings/ReferenceApi'
import type { Country } from '../data/types'
import type { World } from '../data/World'
import { referencesOf } from './references'
import { typeGroupOf } from './typeGroupOf'

// Options and validation rules for the fields of Kelvaro's older listing editors.

const toOption = ({ code, description }: ReferenceItem): Option => ({ code, description })
const option = (code: string, description: string, children?: Option[]): Option => ({
  code,
  description,
  ...(children && { children })
})

/** Returns one group of options for homes, and one for commercial property. */
const groups = (residential: Option[], commercial: Option[]): Option[] => [
  option('residential', 'Residential', residential),
  option('commercial', 'Commercial', commercial)
]

const commercialGroups = [
  ['C', 'Office and retail', 'สำนักงานและร้านค้า'],
  ['I', 'Industrial', 'อุตสาหกรรม'],
  ['D', 'Land', 'ที่ดิน']
] as const

const toCountOption = ({ code }: ReferenceItem): Option => ({ code, description: code })

/** Maps the names of option lists in the older listing editors to their names in the newest one. */
const plainLists = {
  airConditioningOptions: 'airConditioner',
  amenities: 'amenities',
  cookingTypes: 'cookingTypes',
  electricityPhases: 'electricityPhases',
  estates: 'hdbEstates',
  facing: 'directions',
  floorLevels: 'floorLevels',
  floorLoadingCategories: 'floorLoadingCategories',
  hdbTypes: 'hdbTypes',
  landTitleTypes: 'landTitleTypes',
  landareaUnits: 'landareaUnits',
  propertyUses: 'propertyUses',
  roomTypes: 'roomTypes',
  sellerEthnic: 'sellerEthnicities',
  sellerResidency: 'sellerResidencies',
  tenantGenders: 'tenantGenders',
  tenureCommercial: 'tenures',
  tenureResidential: 'tenures',
  titleTypes: 'titleTypes',
  unitTypes: 'unitTypes'
}

/** Furniture that only Singapore's newer listing flow offers, at the top of its suggestions. */
const furniture: Record<string, Option[]> = {
  LIVING: [option('DNTBL', 'Dining set'), option('AUSYS', 'Audio system')],
  KITCHEN: [option('MDKIT', 'Modern kitchen')],
  BEDROOM: [option('CABN', 'Cabinets')]
}

const roomFeatures: Option[] = [
  option('ROOM', 'In the room', [option('BED', 'Bed'), option('WARDROBE', 'Wardrobe'), option('DESK', 'Desk')]),
  option('HOME', 'In the home', [
    option('STOVE', 'Stove'),
    option('SECG', 'Security'),
    option('CRPK', 'Car park'),
    option('CITV', 'City view'),
    option('COMAR', 'Common area')
  ])
]

/** Returns the options for the fields of the older listing editor and of Singapore's newer listing flow. */
export function codeLists(world: World, country: Country, isThai = false): Record<string, readonly Option[]> {
  const lists = referencesOf(world, country, isThai)
  const list = (name: string) => lists[name] ?? []
  const childrenOf = (name: string, parent: string) => list(name).filter(({ parentCode }) => parentCode === parent)

  const types = list('propertyTypes').map(type => ({
    ...toOption(type),
    category: type.parentCode,
    children: childrenOf('propertySubTypes', type.code)
  }))
  const homes = types.filter(({ category }) => category === 'R')
  const commercialTypes = types.filter(({ category }) => category === 'C').flatMap(({ children }) => children)
  const grouped = (groupsList: string, items: string) =>
    list(groupsList).map(group => ({ ...toOption(group), children: childrenOf(items, group.code).map(toOption) }))
  const furnished = grouped('furnishingDetailGroups', 'furnishingDetails').map(group => ({
    ...group,
    children: [...(furniture[String(group.code)] ?? []), ...group.children]
  }))
  const features = grouped('unitFeatureGroups', 'unitFeatures')
  const leases = list('leaseTerms').map(toOption)

  return {
    propertyTypes: groups(
      homes.map(({ code, description, children }) => ({ code, description, children: children.map(toOption) })),
      commercialGroups.map(([group, name, thai]) => {
        const types = commercialTypes.filter(({ code }) => typeGroupOf(code, 'C') === group)
        return option(group, isThai ? thai : name, types.map(toOption))
      })
    ),
    leaseTerms: groups(leases, leases),
    unitFeatures: groups(features, features.slice(0, 1)),
    furnishing: groups(
      list('furnishings').map(each => ({ ...toOption(each), ...(each.code !== 'UNFUR' && { children: furnished }) })),
      list('conditions').map(toOption)
    ),
    roomRentalFeatures: groups(roomFeatures, []),
    // In these listing editors, a studio is 0, because -1 stands for a room for rent.
    bedrooms: list('bedrooms').map(item =>
      item.code === '-1' ? { ...toOption(item), code: '0' } : toCountOption(item)
    ),
    bathrooms: list('bathrooms').map(toCountOption),
    extrarooms: list('extrarooms').map(toCountOption),
    listingTypes: [...list('listingTypes').map(toOption), option('ROOM', isThai ? 'ให้เช่าเฉพาะห้อง' : 'Room for rent')],
    priceTypes: [...list('priceTypes').map(toOption), option('POA', isThai ? 'สอบถามราคา' : 'Price on request')],
    ...Object.fromEntries(Object.entries(plainLists).map(([name, listName]) => [name, list(listName).map(toOption)]))
  }
}

const { maxUnitPhotos, maxUnitVideos, maxUnitVirtualTours, maxUnitFloorplans } = defaultGalleryLimits

const fields = {
  headline: { field: 'headline', type: 'string', required: true, length: { min: 1, max: 70 } },
  postal_code: { field: 'postal_code', type: 'string', required: true, regex: '^\\d{6}$' },
  unit_photos: { field: 'unit_photos', maxCount: maxUnitPhotos },
  unit_videos: { field: 'unit_videos', maxCount: maxUnitVideos },
  unit_vtours: { field: 'unit_vtours', maxCount: maxUnitVirtualTours },
  unit_floorplans: { field: 'unit_floorplans', maxCount: maxUnitFloorplans }
}

const headline = [
  { errorMessage: 'Begin with a capital letter.', steps: [{ type: 'regex', condition: '^[^a-z]' }] },
  { errorMessage: 'Leave out phone numbers.', steps: [{ type: 'neg-regex', condition: '\\d(?:[\\s-]?\\d){6,}' }] },
  { errorMessage: 'Use each mark once only.', steps: [{ type: 'neg-regex', condition: '[!?*#]{2,}' }] }
]

export function flowRules(world: World, country: Country): ValidationsData {
  const types = referencesOf(world, country, false).propertySubTypes ?? []
  const keys = types.flatMap(({ code }) => ['SALE', 'RENT', 'ROOM'].map(type => `${code}__${type}`))
  return {
    rules: Object.fromEntries(keys.map(key => [key, { fields }])),
    additional_rules: [{ rules: { field: 'headline', validation: { custom: headline } } }]
  }
}
