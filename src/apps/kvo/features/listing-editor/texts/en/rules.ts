export const rules = {
  floor_size_exceed_error: 'The price per unit of floor area is below {minSize}. Please check the price and the size.'
} as const
