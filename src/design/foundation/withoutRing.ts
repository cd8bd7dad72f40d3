import { inBrowser } from './inBrowser'

/**
 * Hides the browser's focus ring, for elements that aren't controls, such as an opened window, or that show the focus
 * in another way.
 */
export const withoutRing = inBrowser({ outlineStyle: 'none' })
