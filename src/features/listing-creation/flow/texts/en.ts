export const flow = {
  listing_type: 'Listing type',
  location: 'Location',
  unit_details: 'Unit details',
  price: 'Price',
  description: 'Description',
  gallery: 'Gallery',
  platform_posting: 'Platforms',
  preview: 'Preview',
  loading: 'Loading…',
  back: 'Back',
  next: 'Next'
}
