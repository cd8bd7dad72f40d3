import { getRootContainerAtom } from '@core/results/rootContainer'
import { BuildProfile } from '@platform/build/BuildProfile'
import { PreviewEndpoint } from '@service/preview/PreviewEndpoint'
import { atom } from 'jotai'

/** URL of the marketplace's website, where buyers see agents and listings. Empty in Sembrio. */
export const regionBaseUrlAtom = atom(get => {
  if (BuildProfile.current === BuildProfile.Sembrio) return ''
  const site = get(getRootContainerAtom)!.get(PreviewEndpoint).domain()
  return BuildProfile.current === BuildProfile.Thailand ? `${site}/en` : site
})
