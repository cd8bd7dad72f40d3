import { getBillingAllowedOrigins, invoiceIn, isAllowedBillingUrl } from './invoices'
import { destinationOf } from './pageAddresses'
import { readMessage, transformUnifiedLCPayload } from './pageMessages'

const chat = (phone: string, message: string) => ({ kind: 'whatsapp', phone, message })

it.each([
  ['https://agents.example/help?from=listing_management', { kind: 'listings' }],
  ['https://api.whatsapp.com/send?phone=6591&text=Hi%20%26&text=bye', chat('6591', 'Hi%20%26bye')],
  ['https://api.whatsapp.com/send?text=Hi', chat('', 'Hi')],
  ['https://wa.me/6591?text=Hi%20you', chat('6591', 'Hi%20you')],
  ['https://api.whatsapp.com/send?phone=+6591&text=Hi+you,+1%2B1', chat('+6591', 'Hi%20you%2C%201%2B1')],
  ['https://wa.me.elsewhere.example/6591', { kind: 'page' }],
  ['https://agents.example/?a=1&__cf_chl_tk=x', { kind: 'challenge' }],
  ['https://agents.example/?__cf_chl=x', { kind: 'page' }],
  ['https://agents.example/?__cf_chl_tk', { kind: 'page' }]
])('%s leads to %j', (address, destination) => expect(destinationOf(address)).toEqual(destination))

it.each([
  ['{"action":"handleExit"}', { exited: true }],
  ['{"action":"handleExit","payload":{"status":"ACT","listingId":7}}', { exited: true, status: 'ACT', listingId: 7 }],
  ['{"action":"handleRedirection","payload":{"status":"ACT","page":"lm"}}', { status: 'ACT', navigate: 'LM' }],
  [
    '{"action":"handleRedirection","payload":{"status":"ACT","page":"lmWithUpsell","listingId":7}}',
    { status: 'ACT', navigate: 'LM', param: 'UPSELL', listingId: 7 }
  ],
  ['{"action":"handleRedirection","payload":{"page":"constructor"}}', {}],
  ['{"action":"handleRedirection"}', {}],
  ['{"action":"other"}', {}],
  ['null', {}],
  ['not a record', {}]
])('the message %s means %j', (text, record) =>
  expect(transformUnifiedLCPayload(readMessage(text) ?? {})).toEqual(record)
)

test('only invoices of the billing services are recognised', () => {
  const [origin = ''] = getBillingAllowedOrigins('en')
  expect(invoiceIn(`${origin}/v1/invoices/2041?a=1`, 'en')).toBe('2041')
  expect(invoiceIn(`${origin}/v1/invoices/`, 'en')).toBeUndefined()
  expect(invoiceIn('https://elsewhere.example/invoices/2041', 'en')).toBeUndefined()
  expect(isAllowedBillingUrl(`${origin}.elsewhere.example/invoices/1`, [origin])).toBe(false)
  expect(isAllowedBillingUrl('invoices/1', [origin])).toBe(false)
})
