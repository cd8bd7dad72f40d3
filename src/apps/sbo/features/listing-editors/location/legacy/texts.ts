export const texts = {
  address: 'Address',
  address_placeholder: 'e.g. Jalan Kiara 3',
  area_placeholder: 'Comes with the building',
  building_name_placeholder: 'Search for the building',
  building_name_property_type_desc:
    'This building has a different property type from your listing. Do you want to use its type?',
  building_name_property_type_title: 'Change the property type?',
  change_listing_type_message:
    'Sales and rentals have different prices and tiers. Please check them in the next steps.',
  district_placeholder: 'Comes with the building',
  hidden_address: 'Address hidden from buyers',
  post_code: 'Postcode',
  post_code_placeholder: 'e.g. 50480',
  property_type: 'Property type',
  search_bar_building_placeholder: 'Search for a building',
  section_subtitle_listing_detail: 'Fields marked * are required.',
  section_title_listing_type: 'What do you want to list?',
  select_category_type: 'Property category',
  storey_title: 'Storey',
  township_placeholder: 'e.g. Taman Melati'
} as const
