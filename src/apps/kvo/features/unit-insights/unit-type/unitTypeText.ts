/** Formats a unit type, such as "2 Bed 1 Bath". Homes without a bedroom are studios. Unknown numbers are left out. */
export const unitTypeText = (bedrooms?: number, bathrooms?: number): string =>
  [bedrooms === 0 ? 'Studio' : bedrooms && `${bedrooms} Bed`, bathrooms && `${bathrooms} Bath`]
    .filter(Boolean)
    .join(' ')
