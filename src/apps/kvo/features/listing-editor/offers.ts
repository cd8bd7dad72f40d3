// Exports for other features.

export { useCopyToSembrio } from './summary/cross-listing/useCopyToSembrio'
