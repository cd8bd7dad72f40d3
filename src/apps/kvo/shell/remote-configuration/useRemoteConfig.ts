import { application } from '@platform/build/application'
import { remoteConfiguration } from '@platform/vendors/remoteConfiguration'
import { useMemo } from 'react'
import { useForceUpdateScreen } from '../../base/contexts/useForceUpdateScreen'
import { useStore } from '../../stores/StoreProvider'
import { isNeedToUpdate } from './isNeedToUpdate'

const ignoreError = () => undefined
const flag = (name: string) => () => remoteConfiguration.getBoolean(name)

const flags = {
  getPromotedListingPerf: flag('pl_performance_view'),
  getListingRankFlag: flag('listing_rank'),
  getListingRankCTAFlag: flag('listing_rank_cta'),
  getAdProductsDiscountTicker: flag('ad_products_discount_ticker'),
  getSunsetFa180Flag: flag('sunset_fa_180')
}

/** Returns functions that fetch and read the remote config, which is the same for all agents. */
export function useRemoteConfig() {
  const { appState } = useStore()
  const forceUpdateScreen = useForceUpdateScreen()
  return useMemo(
    () => ({
      ...flags,

      /** Fetches the remote config. If that fails, the last values remain. */
      async initialiseRemoteConfig(): Promise<void> {
        await remoteConfiguration.setMinimumFetchInterval(appState.remoteConfigFetchInterval).catch(ignoreError)
        await remoteConfiguration.fetchAndActivate().catch(ignoreError)
      },

      /** Checks whether this version is too old and, if so, covers the app with the update screen. */
      isForceUpdateNeeded(): void {
        const remote = remoteConfiguration.getString('app_version_v2').replaceAll('"', '')
        if (isNeedToUpdate(remote, application.version)) forceUpdateScreen.show()
      }
    }),
    [appState, forceUpdateScreen]
  )
}
