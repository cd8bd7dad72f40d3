import { openDefaultStore } from '@core/storage/keyValueStore'

const key = 'UNIVERSAL_CREDIT_HEADSUP_COUNT'

/** Counts how often universal credits have been explained on this phone. */
export const universalCreditHeadsUpRecord = {
  get: (): number => Number(openDefaultStore().get(key)) || 0,

  increment(): void {
    openDefaultStore().set(key, String(universalCreditHeadsUpRecord.get() + 1))
  }
}
