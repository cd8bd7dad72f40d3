export { InfoCircleTooltipOutline as InfoIcon } from '@vimble/icons/InfoCircleTooltipOutline'
