import { billingReceiptsV2, reportsAdCreditsV2, webDorvelleHostUrl } from '../../base/addresses/pageUrls'
import { WEB_VIEW } from '../../base/constants/screenNames'
import { adCreditConsumptionOnPress, billingOnPress } from './webPages'

const navigate = jest.fn()
const opened = (uri: string | undefined, isRemoveHeader: boolean) =>
  expect(navigate).toHaveBeenLastCalledWith(WEB_VIEW, {
    headerTitle: 'Title',
    uri,
    interceptUrl: uri,
    useSafe: false,
    isRemoveHeader
  })

test('newer pages have their own header, older ones need the app’s', () => {
  adCreditConsumptionOnPress('en', { navigate }, 'Title', true)
  opened(reportsAdCreditsV2('en'), true)
  adCreditConsumptionOnPress('en', { navigate }, 'Title', true, true)
  opened(reportsAdCreditsV2('en')?.replace('ad-credits', 'universal-credits'), true)
  adCreditConsumptionOnPress('en', { navigate }, 'Title', false, true)
  opened(`${webDorvelleHostUrl('en')}/reports/ad-credits`, false)
  billingOnPress('en', { navigate }, 'Title', true)
  opened(billingReceiptsV2('en'), true)
  billingOnPress('en', { navigate }, 'Title', false)
  opened(`${webDorvelleHostUrl('en')}/billing/receipts`, false)
})
