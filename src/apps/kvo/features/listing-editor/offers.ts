// What other features use of the older editor.

export { useCopyToSembrio } from './summary/cross-listing/useCopyToSembrio'
