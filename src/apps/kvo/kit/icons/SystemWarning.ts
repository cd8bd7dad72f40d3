export { ErrorWarningAlertFill as SystemWarning } from '@vimble/icons/ErrorWarningAlertFill'
