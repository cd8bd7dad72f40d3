import { BuildProfile } from '@platform/BuildProfile'
import { profileConfigs } from './profileConfigs'

/** Listings of both Malaysian builds are previewed on the marketplace that they are posted on. */
export function getPreviewUrl(profile: BuildProfile | undefined, marketplace: string): string {
  const isMalaysian = profile === BuildProfile.Malaysia || profile === BuildProfile.Sembrio
  const site = isMalaysian ? (marketplace === 'sbo' ? BuildProfile.Sembrio : BuildProfile.Malaysia) : profile
  return ((site && profileConfigs[site]) ?? profileConfigs[BuildProfile.Singapore]).previewUrl
}
