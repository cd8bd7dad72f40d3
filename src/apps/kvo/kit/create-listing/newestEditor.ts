import type { ListingCreationParams } from '@feature/listing-creation/flow/routeAtoms'
import { COUNTRY } from '../../base/constants/build'
import { isInAppPurchaseEnabled } from '../../base/constants/creditPackages'
import type { AppStore } from '../../stores/AppStore'

type KnownAgent = Pick<AppStore, 'features' | 'profile'>

/** Whether the agent creates listings in the newest listing editor, either its native or its web version. */
export const hasNewestEditor = ({ features, profile }: KnownAgent): boolean =>
  Boolean(features.data['lcv3-full-rollout'] || profile.profileData?.isListingV3FlowOpted)

export const hasNativeEditor = (agent: KnownAgent): boolean =>
  hasNewestEditor(agent) && Boolean(agent.features.data['lcv3-native'])

/** Returns the parameters of the native listing editor that depend on the agent. */
export const nativeEditorFlags = ({ features, profile }: KnownAgent) =>
  ({
    unifiedAdProductAppEnabled: features.data['unified-ad-product-app'] as boolean | undefined,
    nkvPackageAppEnabled: features.data['nkv-package-app'] as boolean | undefined,
    canBuyCredits: isInAppPurchaseEnabled(profile.profileData?.webUser?.accountRule?.code, COUNTRY)
  }) satisfies ListingCreationParams
