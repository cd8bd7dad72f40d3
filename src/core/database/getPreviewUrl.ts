import { BuildProfile } from '@platform/BuildProfile'
import { profileConfigs } from './profileConfigs'

/** Both Malaysian builds preview a listing on the marketplace where it is posted. */
export function getPreviewUrl(profile: BuildProfile | undefined, marketplace: string): string {
  const isMalaysian = profile === BuildProfile.Malaysia || profile === BuildProfile.Sembrio
  const site = isMalaysian ? (marketplace === 'sbo' ? BuildProfile.Sembrio : BuildProfile.Malaysia) : profile
  return ((site && profileConfigs[site]) ?? profileConfigs[BuildProfile.Singapore]).previewUrl
}
