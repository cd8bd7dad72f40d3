export { InfoCircleTooltipFill as SystemInfo } from '@vimble/icons/InfoCircleTooltipFill'
