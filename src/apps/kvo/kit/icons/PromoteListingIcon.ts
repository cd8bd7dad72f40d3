export { MegaphoneLoudSpeakPromoteOutline as PromoteListingIcon } from '@vimble/icons/MegaphoneLoudSpeakPromoteOutline'
