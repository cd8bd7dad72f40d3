import type { Glyph } from '@vimble/icon/Glyph'
import { BlockOutline } from '@vimble/icons/BlockOutline'
import { BrainAiThinkingOutline } from '@vimble/icons/BrainAiThinkingOutline'
import { BuildingOutline } from '@vimble/icons/BuildingOutline'
import { BusinessShopStoreOutline } from '@vimble/icons/BusinessShopStoreOutline'
import { CalendarTimeClockOutline } from '@vimble/icons/CalendarTimeClockOutline'
import { ChartStatisticsFlipchartPresentationGraph2Outline } from '@vimble/icons/ChartStatisticsFlipchartPresentationGraph2Outline'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import { ConnectDevicesMacbookIphonePhoneOutline } from '@vimble/icons/ConnectDevicesMacbookIphonePhoneOutline'
import { FistbumpBoomHandsFriendsOutline } from '@vimble/icons/FistbumpBoomHandsFriendsOutline'
import { GarageOutline } from '@vimble/icons/GarageOutline'
import { HandymanWrenchOutline } from '@vimble/icons/HandymanWrenchOutline'
import { LawLegalTermsImprintBalanceOutline } from '@vimble/icons/LawLegalTermsImprintBalanceOutline'
import { MegaphoneLoudSpeakPromoteOutline } from '@vimble/icons/MegaphoneLoudSpeakPromoteOutline'
import { MoneyHandCoinsOutline } from '@vimble/icons/MoneyHandCoinsOutline'
import { PeopleShadowUserAvatarGroupOutline } from '@vimble/icons/PeopleShadowUserAvatarGroupOutline'
import { PercentSalesOutline } from '@vimble/icons/PercentSalesOutline'
import { Server2StorageDataCoinsMoneyOutline } from '@vimble/icons/Server2StorageDataCoinsMoneyOutline'
import { TruckDeliveryOutline } from '@vimble/icons/TruckDeliveryOutline'

const icons = new Map<string | undefined, Glyph>([
  ['LRENT', GarageOutline],
  ['COMM', BusinessShopStoreOutline],
  ['REL', TruckDeliveryOutline],
  ['LSALE', GarageOutline],
  ['VAL', Server2StorageDataCoinsMoneyOutline],
  ['PRENT', BuildingOutline],
  ['MORT', MoneyHandCoinsOutline],
  ['PSALE', BuildingOutline],
  ['HRENT', BlockOutline],
  ['HSALE', BlockOutline],
  ['client_relations', FistbumpBoomHandsFriendsOutline],
  ['communication_skills', MegaphoneLoudSpeakPromoteOutline],
  ['crm_tech_tools', HandymanWrenchOutline],
  ['digital_marketing', ConnectDevicesMacbookIphonePhoneOutline],
  ['lead_qualification', PeopleShadowUserAvatarGroupOutline],
  ['legal_knowledge', LawLegalTermsImprintBalanceOutline],
  ['market_knowledge', BrainAiThinkingOutline],
  ['sales_negotiation', PercentSalesOutline],
  ['property_presentation', ChartStatisticsFlipchartPresentationGraph2Outline],
  ['time_management', CalendarTimeClockOutline]
])

/** Returns the icon for the code of a service or skill. */
export const getVimbleIcon = (code?: string): Glyph =>
  icons.get(code) ?? CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline
