import { openOutside } from '@platform/outsideLinks'

/** Opens a link in whatever app takes it, if any. */
export const handleLinkPress = (link: string): void => void openOutside(link)
