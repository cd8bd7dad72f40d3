export { type Late, late } from '@vimble/foundation/late'
