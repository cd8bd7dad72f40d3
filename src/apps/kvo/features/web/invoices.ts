import { withTimeout } from '@core/network/exchange'
import { type LocalFile } from '@platform/files/LocalFile'
import { shareFile, storeFile } from '@platform/files/shareFile'
import { readJson } from '@platform/network/readBody'
import { createUrl } from '../../base/addresses/createUrl'

const billingAddresses = (['BILLING_CORE_URL', 'BILLING_API_URL', 'SELF_SERVE_URL'] as const).map(createUrl)

const originOf = (address = '') => {
  try {
    return new URL(address).origin
  } catch {
    return undefined
  }
}

export const getBillingAllowedOrigins = (locale: string): string[] =>
  billingAddresses.flatMap(addressFor => originOf(addressFor(locale)) ?? [])

export function isAllowedBillingUrl(address: string, origins: string[]): boolean {
  const origin = originOf(address)
  return origin !== undefined && origins.includes(origin)
}

/** Returns the ID of the invoice that a URL leads to. Undefined for other URLs. */
export const invoiceIn = (address: string, locale: string): string | undefined =>
  isAllowedBillingUrl(address, getBillingAllowedOrigins(locale))
    ? /\/invoices\/([^/?#]+)$/.exec(address.split(/[?#]/)[0] ?? '')?.[1]
    : undefined

interface InvoiceDownload {
  address: string
  invoiceId: string
  accessToken: string | undefined
  /** Resolves to the token that replaces an expired one. */
  refreshToken: (expired?: string) => Promise<string | undefined>
  /** Returns whether the same agent is still signed in. Another agent must not get the invoice. */
  isSameAgent: () => boolean
  locale: string
  onStart: () => void
  onSaved: () => void
  onError: (error: unknown) => void
}

/** How long the loader may cover the page without a response, in ms. */
const timeout = 30_000

/** Downloads an invoice as a PDF. Only the billing services get the agent's token. */
export async function downloadBillingInvoicePDF(download: InvoiceDownload): Promise<void> {
  const { address, invoiceId, accessToken, refreshToken, isSameAgent, locale, onStart, onSaved, onError } = download
  if (!isAllowedBillingUrl(address, getBillingAllowedOrigins(locale))) return
  const requestInvoice = (token?: string) =>
    withTimeout(timeout, fetch(address, { headers: { Authorization: `Bearer ${token}` } }))
  onStart()
  try {
    let response = await requestInvoice(accessToken)
    // The token may have expired while the agent was looking at the page.
    const newToken = response.status === 401 && (await refreshToken(accessToken))
    if (!isSameAgent()) return
    if (newToken) response = await requestInvoice(newToken)
    if (!response.ok) throw new Error(`Failed to fetch invoice: ${response.status}`)
    const { body, receipt_number: receipt } = (await readJson(response)) as { body?: string; receipt_number?: string }
    if (!body) throw new Error('No PDF body in response')
    if (!isSameAgent()) return
    const name = `${receipt ? receipt.replace(/[/\\]/g, '-') : `invoice-${invoiceId}`}.pdf`
    const file: LocalFile = await storeFile({ name, type: 'application/pdf', content: body })
    if (!isSameAgent()) return
    onSaved()
    await shareFile(file)
  } catch (error) {
    if (isSameAgent()) onError(error)
  }
}
