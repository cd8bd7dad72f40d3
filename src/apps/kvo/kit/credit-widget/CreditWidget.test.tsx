import '../signedIn'
import { render, screen } from '@testing-library/react-native'
import { idAsText, localeContext } from '../../base/contexts/useLocalize'
import { CreditWidget } from './CreditWidget'
import { formatPrimeCredits } from './formatCredits'

const info = { amount: 1234, isExpiring: true, isLowCredits: true, nearestExpiringPackage: null }
const renderExample = (props: Parameters<typeof CreditWidget>[0]) =>
  render(
    <localeContext.Provider value={{ locale: 'en', formatMessage: idAsText }}>
      <CreditWidget {...props} />
    </localeContext.Provider>
  )

test.each([
  [1234.5, '1,234.50'],
  [0, '0.00'],
  [999.999, '1,000.00'],
  [0.125, '0.13'],
  [1.005, '1.01'],
  [-1234567, '-1,234,567.00'],
  [-0.001, '0.00'],
  [1e-7, '0.00']
])('formats %d prime credits as %s', (amount, text) => expect(formatPrimeCredits(amount)).toBe(text))

test('shows each balance with at most one warning', () => {
  renderExample({ adCreditInfo: info, primeCreditInfo: { ...info, isExpiring: false } })
  screen.getByText('1,234')
  screen.getByText('1,234.00')
  expect(screen.getAllByText('balance_credits_info.expiring_tag')).toHaveLength(1)
  expect(screen.getAllByText('balance_credits_info.low_tag')).toHaveLength(1)
})

test.each([{}, { adCreditInfo: info, adCreditVisible: false }])('with %p it renders nothing', props => {
  renderExample(props)
  expect(screen.toJSON()).toBeNull()
})
