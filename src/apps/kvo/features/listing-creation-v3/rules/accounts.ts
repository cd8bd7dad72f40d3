import type { Lcv3Store } from '../store/Lcv3Store'

const ruleOf = ({ profile }: Lcv3Store) => profile.webUser?.accountRule

export const selectAccountType = (store: Lcv3Store) => ruleOf(store)?.accountType
export const selectAccountSubType = (store: Lcv3Store) => ruleOf(store)?.accountSubtype
export const selectHasCommercialAccess = (store: Lcv3Store) => ruleOf(store)?.commercial === 1
export const selectHasResidentialAccess = (store: Lcv3Store) => ruleOf(store)?.residential === 1

export const isCorporateAccount = (store: Lcv3Store) => selectAccountType(store) === 'CORPORATE'
export const isDeveloperAccount = (store: Lcv3Store) =>
  isCorporateAccount(store) && selectAccountSubType(store) === 'DEVELOPER'

/** Whether a video may stand for this agent's listings. */
export const isCoverVideoEnabledForAgent = (store: Lcv3Store): boolean =>
  Boolean(ruleOf(store)?.code && store.globals.features['lcv3-cover-video-app'])
