export { LaunchRocketOutline as PromotedListing } from '@vimble/icons/LaunchRocketOutline'
