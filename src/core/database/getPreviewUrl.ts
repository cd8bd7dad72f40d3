import { BuildProfile } from '@platform/build/BuildProfile'
import { profileConfigs } from './profileConfigs'

/** Returns the path of a listing's preview page. In Malaysia, it depends on the marketplace, not on the build. */
export function getPreviewUrl(profile: BuildProfile | undefined, marketplace: string): string {
  const isMalaysian = profile === BuildProfile.Malaysia || profile === BuildProfile.Sembrio
  const site = isMalaysian ? (marketplace === 'sbo' ? BuildProfile.Sembrio : BuildProfile.Malaysia) : profile
  return ((site && profileConfigs[site]) ?? profileConfigs[BuildProfile.Singapore]).previewUrl
}
