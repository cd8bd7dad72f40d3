export const rules = {
  floor_size_exceed_error:
    'This is less than {minSize} for each unit of the floor size. Please check the price and the size.'
}
