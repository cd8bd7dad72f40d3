import { referenceData } from '../../../base/codes/referenceData'
import { init } from '../../../base/texts/init'
import { addTexts } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { texts } from '../texts'
import { ListingActionTexts } from './ListingActionTexts'

const { bulkOperationType, productCodes } = referenceData

beforeAll(async () => {
  await init()
  addTexts(texts)
})

test('before expired listings are reactivated, the agent sees their number and cost', () => {
  const upgrade = [{ quoteId: 's', productCode: productCodes.standard, cost: 3 }]
  const listings = [
    { id: '1', upgrade },
    { id: '2', upgrade }
  ] as Listing[]
  const alert = ListingActionTexts.getBulkActionAlertsDetails(bulkOperationType.onlineExpired, listings)
  expect(alert).toMatchObject({
    alertTitle: expect.stringMatching(/\b2\b/),
    alertDesc: expect.stringContaining('Listing credits: 6')
  })
  expect(alert!.alertTitle).not.toMatch(/6/)
})
