import { urls } from '../../base/addresses/urls'
import { filterPrefix } from '../../base/links/filterPrefix'
import { setNavigator } from '../../base/navigation/openScreen'
import { ignoreInLinks } from '../../kit/Feature'
import { features } from '../features'

jest.mock('../features', () => ({ features: [] }))

const list = (text: string) => text.split(',')
features.push({
  links: {
    Dashboard: 'dashboard',
    MarketWatch: { path: 'pro/market-watch', alias: ['pro/market-watch/*'] },
    LeadDetails: 'pro/v2/lead/:leadId',
    LeadManagement: { path: 'pro/v2/leads/:unread?/:leadQuality?/:leadType?', parse: { leadQuality: list } },
    Credits: { path: 'credits', parse: ignoreInLinks('filters') },
    Gone: 'gone'
  }
} as object)
const { screenOfLink } = jest.requireActual<typeof import('./screenOfLink')>('./screenOfLink')

const site = urls('production').consumerWeb
setNavigator(null, { Dashboard: [], MarketWatch: [], LeadDetails: [], LeadManagement: [], Credits: [] })

test.each([
  ['sembriomy-pro://app/dashboard', 'Dashboard', undefined],
  ['/dashboard', 'Dashboard', undefined],
  [`${site}/pro/v2/lead/42`, 'LeadDetails', { leadId: '42' }],
  ['sembriomy-pro://app/pro/v2/leads/NEW/HOT,WARM', 'LeadManagement', { unread: 'NEW', leadQuality: ['HOT', 'WARM'] }],
  ['sembriomy-pro://app/pro/market-watch/alerts/5?x=1', 'MarketWatch', { x: '1' }],
  ['sembriomy-pro://app/pro/v2/leads', 'LeadManagement', {}],
  ['/credits?filters=x', 'Credits', {}]
])('%s opens %s', (link, name, params) => {
  expect(screenOfLink(link)).toEqual({ name, params })
})

test.each([
  'sembriomy-pro://auth',
  'sembriomy-pro://app',
  'sembriomy-pro://app/gone',
  'sembriomy-pro://app/elsewhere',
  `${site}.example.com/dashboard`,
  'https://example.com/dashboard'
])('%s opens nothing', link => {
  expect(screenOfLink(link)).toBeUndefined()
})

test('only the first prefix of a link is removed', () => {
  const link = 'sembriomy-pro://app/listings'
  expect(filterPrefix({ inputString: link })).toBe('listings')
  expect(filterPrefix({ inputString: `${link}?next=${link}` })).toBe(`listings?next=${link}`)
  expect(filterPrefix({ inputString: 'https://example.com' })).toBe('https://example.com')
})
