export { LockPrivateFill as Lock } from '@vimble/icons/LockPrivateFill'
