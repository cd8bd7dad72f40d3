/** "2 Bed 1 Bath"; homes without a bedroom are studios. What is not known is left out. */
export const unitTypeText = (bedrooms?: number, bathrooms?: number): string =>
  [bedrooms === 0 ? 'Studio' : bedrooms && `${bedrooms} Bed`, bathrooms && `${bathrooms} Bath`]
    .filter(Boolean)
    .join(' ')
