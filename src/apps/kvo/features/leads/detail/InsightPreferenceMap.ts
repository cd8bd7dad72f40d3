import { EnquirerPreferences } from '../model/sharedPreferences'

const {
  Address,
  Budget,
  ExistingProperty,
  FurnishingPreference,
  LeaseTerm,
  Message,
  MoveInDate,
  Nationality,
  Negotiable,
  NumberOfOccupants,
  Occupation,
  PassType,
  Pets,
  PreApprovedLoan,
  PropertyAge,
  PropertySize,
  PropertyType,
  PurchaseTime,
  Purpose,
  SellDate,
  SellPrice,
  TenantType
} = EnquirerPreferences

const tenancy = [
  MoveInDate,
  LeaseTerm,
  Nationality,
  PassType,
  TenantType,
  NumberOfOccupants,
  Pets,
  Occupation,
  FurnishingPreference,
  Budget,
  Message
]

/** Preferences to show for a lead, by the enquirer's intent. */
export const InsightPreferenceMap: Readonly<Record<string, readonly EnquirerPreferences[] | undefined>> = {
  BUY: [PurchaseTime, Purpose, Nationality, PassType, ExistingProperty, PreApprovedLoan, Budget, Message],
  RENT: tenancy,
  LEASE: tenancy,
  LET: tenancy,
  OTHER: tenancy,
  SELL: [
    Address,
    PropertyType,
    Nationality,
    PassType,
    PropertySize,
    PropertyAge,
    SellDate,
    SellPrice,
    Negotiable,
    Message
  ]
}
