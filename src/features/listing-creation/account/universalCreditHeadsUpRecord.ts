import { openDefaultStore } from '@core/storage/keyValueStore'

const key = 'UNIVERSAL_CREDIT_HEADSUP_COUNT'

/** Counts how often this phone has shown the message about universal credits, which pay for both marketplaces. */
export const universalCreditHeadsUpRecord = {
  get: (): number => Number(openDefaultStore().get(key)) || 0,

  increment(): void {
    openDefaultStore().set(key, String(universalCreditHeadsUpRecord.get() + 1))
  }
}
