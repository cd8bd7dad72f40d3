import '../../shell/signedIn'
import { dayjs } from '@core/dates/dayjs'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { formatMessageOf } from '../../base/localization/messages'
import { en as shared } from '../../base/texts/signedIn/en'
import { loadIcons } from '../../kit/icons/IconDorvelle'
import type { AppStore } from '../../stores/AppStore'
import type { AdProduct, Listing } from '../../stores/listings/Listing'
import { CommercialSpotlightSunsetWarning } from './CommercialSpotlightSunsetWarning'
import { CustomTabs } from './CustomTabs'
import { detailRows } from './detailRows'
import { ZephraHeadsUp } from './HeadsUp'
import { en } from './texts/en'
import type { Price } from './usePrice'

freshSandbox()
const texts = { ...shared, ...en }
const formatMessage = formatMessageOf(texts)
let store: AppStore
const wrapper = inKelvaro(() => store, { texts })
beforeAll(loadIcons)
beforeEach(async () => {
  store = await signedInStore()
})

const running = (productType: string, more: Partial<AdProduct> = {}): AdProduct => ({
  productType,
  isActive: true,
  creditsCharged: 6,
  endDate: dayjs().add(3, 'day').format('YYYY-MM-DDTHH:mm:ss'),
  ...more
})
const listingWith = (...products: AdProduct[]) => ({ id: 1, isCommercial: true, products }) as unknown as Listing

const Large = () => <Text>large</Text>
const Small = () => <Text>small</Text>
const previews = { Component1: Large, Component2: Small }

test('only the selected preview is rendered, and none for a running product', () => {
  const { rerender } = render(<CustomTabs {...previews} id="preview" title="Boost" />, { wrapper })
  expect([screen.queryByText('large'), screen.queryByText('small')]).toEqual([expect.anything(), null])
  fireEvent.press(screen.getByTestId('test-preview-mobile-tab'))
  expect([screen.queryByText('large'), screen.queryByText('small')]).toEqual([null, expect.anything()])
  rerender(<CustomTabs {...previews} id="preview" title="Boost" isActive />)
  expect(screen.toJSON()).toBeNull()
})

test('unknown credits are shown as a dash, and free ones as 0', () => {
  const rows = detailRows({ formatMessage, locale: 'en' }, {} as Price)
  const { rerender } = render(rows.getCreditHistory(running('boost-v2', { creditsCharged: undefined }))!, { wrapper })
  screen.getByText('–')
  rerender(rows.getCreditHistory(running('boost-v2', { creditsCharged: 0 }))!)
  screen.getByText('0')
})

test('Zephra names the product that it replaces, and what is left of it', () => {
  const listing = listingWith(running('boost-v2', { isAuto: true }), running('ranked-spotlight', { isActive: false }))
  render(<ZephraHeadsUp listing={listing} />, { wrapper })
  const renewed = dayjs().subtract(4, 'day').format('DD MMM YYYY')
  expect(screen.getByText('6 credits')).toBeTruthy()
  expect(screen.getByText(`Renewed on ${renewed}, 3 days left`)).toBeTruthy()
  expect(screen.queryByText('Spotlight')).toBeNull()
})

test('the notice of the last spotlights shows no markup', () => {
  store.features.data = { 'sunset-spotlight': true }
  const product = running('ranked-spotlight')
  render(<CommercialSpotlightSunsetWarning listing={listingWith(product)} product={product} />, { wrapper })
  expect(screen.getByTestId('test-goodbye-spotlight-valid-product-description')).toHaveTextContent(
    /^Commercial listings lose it first. Yours will run until it ends/
  )
})

test('a row without a value is left out', () => {
  const price = {
    charge: undefined,
    original: null,
    renewalCharge: undefined,
    discount: 0,
    discountUntil: undefined,
    isLoading: false
  }
  const rows = detailRows({ formatMessage, locale: 'en' }, { ...price, reload: () => {} })
  expect(rows.getActiveDuration(running('zephra', { durationInWeeks: 0 }))).toBeNull()
  expect(rows.getListingExpiry({ dates: {} })).toBeNull()
  expect(rows.getCreditsRequiredForInactiveProduct()).toBeNull()
  expect(rows.getCreditHistory(running('zephra'))?.props).toMatchObject({ titleRight: '6', showLite: true })
})
