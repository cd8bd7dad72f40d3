import type { Glyph } from '@vimble/icon/Glyph'
import { BusinessShopStoreOutline } from '@vimble/icons/BusinessShopStoreOutline'
import { HomeDoorHouseOutline } from '@vimble/icons/HomeDoorHouseOutline'
import { HomeOpenHouseOutline } from '@vimble/icons/HomeOpenHouseOutline'
import { PeopleShadowUserAvatarGroupOutline } from '@vimble/icons/PeopleShadowUserAvatarGroupOutline'
import { RentKeyOutline } from '@vimble/icons/RentKeyOutline'
import { RoomRoomForRentRoomOnlyOutline } from '@vimble/icons/RoomRoomForRentRoomOnlyOutline'
import { TagSaleSellForSaleOutline } from '@vimble/icons/TagSaleSellForSaleOutline'
import { ListingSubType, ListingType } from '../../../../base/constants/listingCodes'
import type { FieldPath } from '../../store/paths'

/** Icons of the selection cards, by field and option code. */
export const optionIcons: { readonly [P in FieldPath]?: Readonly<Record<string, Glyph>> } = {
  'listing.data.isCommercial': { false: HomeDoorHouseOutline, true: BusinessShopStoreOutline },
  'listing.data.typeCode': { [ListingType.Sale]: TagSaleSellForSaleOutline, [ListingType.Rent]: RentKeyOutline },
  'listing.data.rentalType': {
    [ListingSubType.Unit]: HomeOpenHouseOutline,
    [ListingSubType.Room]: RoomRoomForRentRoomOnlyOutline,
    [ListingSubType.Shared]: PeopleShadowUserAvatarGroupOutline
  }
}
