import { migrateLocale } from '@core/host-bridge/hostBridge'
import { getRootContainerAtom } from '@core/results/rootContainer'
import { changeLanguage } from '@core/translations/i18n'
import { launchScreen } from '@platform/app/launchScreen'
import { BuildProfile } from '@platform/build/BuildProfile'
import { setA11yLanguage } from '@vimble/foundation/a11yLabel'
import { getDefaultStore } from 'jotai'
import type { ComponentType } from 'react'
import { FeatureHost } from './FeatureHost'
import { features } from './features'
import { signInSample } from './signInSample'

/**
 * Signs in a sample agent and resolves to the page. The URL's parameters are `market`, `feature`, `agent` (a kind of
 * sample agent), `language`, and the feature's own.
 */
export async function openFeatures(): Promise<ComponentType> {
  const market = BuildProfile.current
  const {
    market: _,
    feature,
    agent = 'agent',
    language = market === 'th' ? 'th' : 'en',
    ...address
  } = Object.fromEntries(new URLSearchParams(window.location.search))

  const signedIn = await signInSample(getDefaultStore().get(getRootContainerAtom)!, `${agent}.${market}@example.com`)
  migrateLocale(language)
  setA11yLanguage(language)
  await changeLanguage(`${language}-${market === 'sembrio' ? 'MY' : market.toUpperCase()}`)
  launchScreen.hide()
  return () => <FeatureHost features={features} feature={feature} address={address} agent={signedIn} />
}
