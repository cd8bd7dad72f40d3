import { openExternally } from '@platform/links/outsideLinks'

/** Opens a link outside the app. Does nothing if no other app can open it. */
export const handleLinkPress = (link: string): void => void openExternally(link)
