import { inBrowser } from './inBrowser'

/** A style for what takes the focus but is no control, such as an opened window, or shows it in another way. */
export const withoutRing = inBrowser({ outlineStyle: 'none' })
