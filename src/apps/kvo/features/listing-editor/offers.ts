// Parts of the listing editor that other features may import

export { useCopyToSembrio } from './summary/cross-listing/useCopyToSembrio'
