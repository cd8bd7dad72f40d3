import { parseQuery, queryOf } from '../../kit/links/parseQuery'

const CHAT = 'https://api.whatsapp.com'
const SHORT_CHAT = 'https://wa.me'

/** How the app handles a URL that a page wants to open. */
type Destination =
  { kind: 'page' } | { kind: 'listings' } | { kind: 'challenge' } | { kind: 'whatsapp'; phone: string; message: string }

export function destinationOf(address: string): Destination {
  if (address.includes('listing_management')) return { kind: 'listings' }
  const query = queryOf(address)
  const valuesOf = (name: string, text = query) => [parseQuery(text)[name] ?? []].flat().join('')
  // Encode the message again, because the query parser has decoded it. HTML forms write spaces as "+".
  const chat = (phone: string): Destination => ({
    kind: 'whatsapp',
    phone,
    message: encodeURIComponent(valuesOf('text', query.replace(/\+/g, ' ')))
  })
  if (hasHost(CHAT, address)) return chat(valuesOf('phone'))
  if (hasHost(SHORT_CHAT, address)) return chat(address.slice(SHORT_CHAT.length + 1).split(/[?#]/)[0] ?? '')
  return { kind: /[?&]__cf_chl_\w+=/.test(address) ? 'challenge' : 'page' }
}

const hasHost = (host: string, address: string) =>
  address.startsWith(host) && /^([/?#]|$)/.test(address.slice(host.length))
