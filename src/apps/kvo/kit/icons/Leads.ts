export { PeopleShadowUserAvatarGroupOutline as Leads } from '@vimble/icons/PeopleShadowUserAvatarGroupOutline'
