import type { InventoryResponse } from '../../stores/credits/INVENTORY_QUERY'

/** Returns the data that the subscription screen uses. */
export function handleData(answer?: InventoryResponse) {
  const [subscription] = answer?.subscription ?? []
  return {
    inventories: answer?.inventory,
    accountManager: answer?.viewer?.accountManager,
    packageTag: subscription?.name,
    subEndDate: subscription?.endDate,
    scheduleReadvertisePendingCredits: answer?.reAdvertiseCreditUsage?.totalOwnCost,
    specialistList: answer?.summaryDetailSpecialist,
    summarySpecialistPackage: answer?.summarySpecialist,
    hasSubscription: answer && subscription !== undefined,
    isNewPackage: answer && subscription?.isNewPackage === true
  }
}
