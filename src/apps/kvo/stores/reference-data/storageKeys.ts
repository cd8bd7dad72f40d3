// Keys under which the listing editor finds the tables, stored as JSON.
export const ASYNC_STORAGE_LISTING_REFERENCEDATA_KEY = 'listing_reference_data'
export const ASYNC_STORAGE_GEOHIERARCHY_REFERENCEDATA_KEY = 'geo_hierarchy_reference_data'
