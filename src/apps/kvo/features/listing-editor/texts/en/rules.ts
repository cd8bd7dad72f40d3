export const rules = {
  floor_size_exceed_error:
    'The price for each unit of the floor size is below {minSize}. Please check the price and the size.'
} as const
