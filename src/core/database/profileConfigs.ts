import { BuildProfile } from '@platform/build/BuildProfile'
import { type FieldConfig, fieldRules } from './fieldRules'

interface ProfileConfig {
  fieldsConfig: FieldConfig[]
  /** The path of a listing's preview page on the marketplace's site. */
  previewUrl: string
}

const fieldsOf = (profile: BuildProfile): FieldConfig[] =>
  fieldRules.filter(({ markets }) => !markets || markets.includes(profile)).map(({ markets: _, ...config }) => config)

export const profileConfigs: Record<BuildProfile, ProfileConfig> = {
  [BuildProfile.Singapore]: {
    fieldsConfig: fieldsOf(BuildProfile.Singapore),
    previewUrl: '/listing/preview/{{listingId}}'
  },
  [BuildProfile.Malaysia]: {
    fieldsConfig: fieldsOf(BuildProfile.Malaysia),
    previewUrl: '/property/preview/{{listingId}}'
  },
  [BuildProfile.Thailand]: {
    fieldsConfig: fieldsOf(BuildProfile.Thailand),
    previewUrl: '/listing-preview/{{listingId}}'
  },
  [BuildProfile.Sembrio]: {
    fieldsConfig: fieldsOf(BuildProfile.Sembrio),
    previewUrl: '/property-listing/preview/{{listingId}}'
  }
}
