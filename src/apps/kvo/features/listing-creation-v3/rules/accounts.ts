import { AgentAccountSubType, AgentAccountType, Packages } from '../../../base/constants/accounts'
import type { TextId } from '../../../base/texts/Texts'
import type { Lcv3Store } from '../store/Lcv3Store'

const ruleOf = ({ profile }: Lcv3Store) => profile.webUser?.accountRule

export const selectAccountType = (store: Lcv3Store) => ruleOf(store)?.accountType
export const selectAccountSubType = (store: Lcv3Store) => ruleOf(store)?.accountSubtype
export const selectHasCommercialAccess = (store: Lcv3Store) => ruleOf(store)?.commercial === 1
export const selectHasResidentialAccess = (store: Lcv3Store) => ruleOf(store)?.residential === 1

export const isCorporateAccount = (store: Lcv3Store) => selectAccountType(store) === AgentAccountType.Corporate
export const isDeveloperAccount = (store: Lcv3Store) =>
  isCorporateAccount(store) && selectAccountSubType(store) === AgentAccountSubType.Developer

/** Whether this agent's listings can have a video as their cover. */
export const isCoverVideoEnabledForAgent = (store: Lcv3Store): boolean =>
  Object.hasOwn(Packages, ruleOf(store)?.code ?? '') && Boolean(store.globals.features['lcv3-cover-video-app'])

/**
 * Returns an error if the CEA number of a company's agent is missing or not verified. Property developers don't need a
 * CEA number.
 */
export function validateAgentCeaDetails(store: Lcv3Store, number: unknown): TextId | undefined {
  if (!number) {
    return isDeveloperAccount(store)
      ? undefined
      : 'custom_error.listing.data.agent.alternativeCeaRegistrationNo.required'
  }
  return store.listing.isValidAlternateCeaRegistrationNumber === 1
    ? undefined
    : 'custom_error.listing.data.agent.alternativeCeaRegistrationNo.fetch'
}
