export { useBackHandler } from '@vimble/foundation/useBackHandler'
