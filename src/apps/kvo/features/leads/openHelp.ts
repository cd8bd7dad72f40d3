import { openExternally } from '@platform/outsideLinks'
import { leadManagementHelpUrl } from '../../base/addresses/pageUrls'

/** Opens the help page about leads. */
export const openHelp = (locale: string) => void openExternally(leadManagementHelpUrl(locale) ?? '')
