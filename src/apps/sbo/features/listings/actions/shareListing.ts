import { shareAddress } from '@platform/links/shareAddress'
import { showAlert } from '../../../base/dialogs/showAlert'
import { translate } from '../../../base/texts/translate'

/** Shares the link to the listing's public page. Without a title, shares only the URL. */
export async function shareListing(url?: string | null, title?: string | null): Promise<void> {
  if (!url) return
  const subject = title ? translate('share_listing_title_template', { title }) : ''
  const message = title ? translate('share_listing_description_template', { buildingName: title, url }) : undefined
  try {
    const outcome = await shareAddress({ url, title: subject, message })
    if (outcome === 'copied') showAlert(translate('link_copied'), url, [{ text: translate('ok') }])
  } catch {
    // Ignore the error, which means that the agent has closed the share sheet.
  }
}
