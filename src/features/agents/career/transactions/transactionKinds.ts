/** Transaction types, in display order. */
export const TRANSACTION_KEYS = [
  ['newSale', 'transaction_type_new_sale'],
  ['resale', 'transaction_type_resale'],
  ['roomRental', 'transaction_type_room_rentals'],
  ['wholeRental', 'transaction_type_whole_rentals']
] as const

export const propertyTypes = [
  ['condo', 'property_type_condo_plural', 'transaction_locations_condo'],
  ['hdb', 'property_type_hdb_plural', 'transaction_locations_hdb'],
  ['landed', 'property_type_landed_plural', 'transaction_locations_landed']
] as const

export const clientKinds = [
  ['sellerCount', 'client_type_seller'],
  ['buyerCount', 'client_type_buyer'],
  ['landLordCount', 'client_type_landlord'],
  ['tenantCount', 'client_type_tenant']
] as const
