import { render, screen } from '@testing-library/react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { init } from '../../../base/texts/init'
import { addTexts } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { texts } from '../texts'
import { UpgradeRow } from './UpgradeRow'

jest.mock('../../../stores/user/useUser', () => ({ useUser: () => ({}) }))

beforeAll(async () => {
  await init()
  addTexts(texts)
})

test('a listing with a discount shows the full price and the deduction', () => {
  const quote = { productCode: referenceData.productCodes.featured, productDuration: 7 }
  const upgrade = [{ ...quote, quoteId: 'f7', cost: 3, originalCost: 10, discountPercentage: 70 }]
  render(<UpgradeRow listing={{ id: '1', upgrade } as Listing} duration={7} />)
  const amounts = screen.getAllByText(/credits/).map(({ props }) => props.children)
  expect(amounts).toEqual(['Featured credits: 10', '(-Featured credits: 7)'])
})
