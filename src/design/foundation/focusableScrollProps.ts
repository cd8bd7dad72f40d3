import { webProps } from './webProps'

/** Makes a scroll view without buttons focusable. Otherwise, browsers can't scroll it by keyboard. */
export const focusableScrollProps = webProps({ tabIndex: 0 })
