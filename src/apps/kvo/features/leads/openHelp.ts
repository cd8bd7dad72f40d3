import { openOutside } from '@platform/outsideLinks'
import { leadManagementHelpUrl } from '../../base/addresses/pageUrls'

/** Opens what the help site says of leads. */
export const openHelp = (locale: string) => void openOutside(leadManagementHelpUrl(locale) ?? '')
