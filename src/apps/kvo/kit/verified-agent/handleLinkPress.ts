import { openExternally } from '@platform/outsideLinks'

/** Opens a link in another app, if there is one for it. */
export const handleLinkPress = (link: string): void => void openExternally(link)
