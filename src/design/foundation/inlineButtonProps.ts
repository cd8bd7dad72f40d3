import { webProps } from './webProps'

/**
 * Props for pressable parts of a text. In browsers, keyboards can only press them if they have a role. Android's screen
 * reader only finds them without one.
 */
export const inlineButtonProps = webProps({ role: 'button' })
