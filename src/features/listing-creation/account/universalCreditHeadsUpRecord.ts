import { openDefaultStore } from '@core/storage/keyValueStore'

const key = 'UNIVERSAL_CREDIT_HEADSUP_COUNT'

/** How often agents on this phone have been told about universal credits. */
export const universalCreditHeadsUpRecord = {
  get: (): number => Number(openDefaultStore().get(key)) || 0,

  increment(): void {
    openDefaultStore().set(key, String(universalCreditHeadsUpRecord.get() + 1))
  }
}
