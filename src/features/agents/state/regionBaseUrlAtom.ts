import { getRootContainerAtom } from '@core/results/rootContainer'
import { BuildProfile } from '@platform/BuildProfile'
import { PreviewEndpoint } from '@service/preview/PreviewEndpoint'
import { atom } from 'jotai'

/** The marketplace's site, where buyers see agents and listings. */
export const regionBaseUrlAtom = atom(get => {
  if (BuildProfile.current === BuildProfile.Sembrio) return ''
  const site = get(getRootContainerAtom)!.get(PreviewEndpoint).domain()
  return BuildProfile.current === BuildProfile.Thailand ? `${site}/en` : site
})
