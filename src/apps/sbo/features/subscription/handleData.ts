import type { InventoryResponse } from '../../stores/credits/INVENTORY_QUERY'

/** Returns the data that the subscription screen uses. */
export function handleData(response?: InventoryResponse) {
  const [subscription] = response?.subscription ?? []
  return {
    inventories: response?.inventory,
    accountManager: response?.viewer?.accountManager,
    packageTag: subscription?.name,
    subEndDate: subscription?.endDate,
    scheduleReadvertisePendingCredits: response?.reAdvertiseCreditUsage?.totalOwnCost,
    specialistList: response?.summaryDetailSpecialist,
    summarySpecialistPackage: response?.summarySpecialist,
    hasSubscription: response && subscription !== undefined,
    isNewPackage: response && subscription?.isNewPackage === true
  }
}
