import { inBrowser } from './inBrowser'

/**
 * For what can be pressed within a text. A browser's keyboard presses no other text; Android's screen reader finds it
 * only while it has no role.
 */
export const asButtonInText = inBrowser({ role: 'button' })
