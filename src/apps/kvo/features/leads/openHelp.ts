import { openExternally } from '@platform/links/outsideLinks'
import { leadManagementHelpUrl } from '../../base/addresses/pageUrls'

export const openHelp = (locale: string) => void openExternally(leadManagementHelpUrl(locale) ?? '')
