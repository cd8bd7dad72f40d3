import { webProps } from './webProps'

/**
 * Hides the browser's focus ring, for elements that aren't controls, such as an opened window, or that show the focus
 * in another way.
 */
export const noFocusRing = webProps({ outlineStyle: 'none' })
