import { boolean, number, text } from './columns'
import { entity, type RecordOf } from './entity'

export const userTableScheme = {
  umstid: text.required,
  accountType: text.required,
  accountSubType: text.optional,
  packageInfoCode: text.required,
  listingPermissionCategoryType: text.required,
  canEditListing: boolean.required,
  overlappedUserId: number.optional,
  packageInfoDescription: text.optional
}

export type UserEntity = RecordOf<typeof userTableScheme>
export const UserEntity = entity('user', userTableScheme)
