import type { ListingCreationParams } from '@feature/listing-creation/flow/routeAtoms'
import { COUNTRY } from '../../base/constants/build'
import { isInAppPurchaseEnabled } from '../../base/constants/creditPackages'
import type { AppStore } from '../../stores/AppStore'

type KnownAgent = Pick<AppStore, 'features' | 'profile'>

/** Whether the agent creates listings in the newest editor, which is a screen of the app or a web page. */
export const hasNewestEditor = ({ features, profile }: KnownAgent): boolean =>
  Boolean(features.data['lcv3-full-rollout'] || profile.profileData?.isListingV3FlowOpted)

export const hasNativeEditor = (agent: KnownAgent): boolean =>
  hasNewestEditor(agent) && Boolean(agent.features.data['lcv3-native'])

/** What the native editor needs to know about the agent. */
export const nativeEditorFlags = ({ features, profile }: KnownAgent) =>
  ({
    unifiedAdProductAppEnabled: features.data['unified-ad-product-app'] as boolean | undefined,
    nkvPackageAppEnabled: features.data['nkv-package-app'] as boolean | undefined,
    canBuyCredits: isInAppPurchaseEnabled(profile.profileData?.webUser?.accountRule?.code, COUNTRY)
  }) satisfies ListingCreationParams
