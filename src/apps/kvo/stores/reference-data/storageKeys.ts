// Where the listing editor finds the tables, as JSON texts.
export const ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY = 'listing_reference_data'
export const ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY = 'geo_hierarchy_reference_data'
