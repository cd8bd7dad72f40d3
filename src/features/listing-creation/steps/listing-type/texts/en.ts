export const listingType = {
  this_listing_is: 'This listing is',
  category_type: 'Property category',
  residential_caption: 'Houses, flats and rooms to live in',
  commercial_caption: 'Offices, shops and industrial space',
  what_to_do: 'You want to list it for',

  renting_out: 'You’re renting out',
  rental_type: 'What you rent out',

  auction: 'Sold at auction',
  about_auction: 'About auctions',
  auction_description: 'Buyers see that the property is being auctioned, and when.',
  auction_date: 'Auction date',
  auction_date_past_error: 'Choose a date from tomorrow onwards',

  available_from: 'Available',
  available_now: 'Now',
  available_date: 'From a set date',
  available_date_error: 'Say from when the property is available',

  lease_term: 'Lease term',

  cobroke_label: 'Open to co-broking',
  about_cobroke: 'About co-broking',
  cobroke_description: 'Other agents may bring their clients, and you share the commission.',
  got_it: 'Got it',

  reference_number_label: 'Your reference number',
  reference_number_caption: 'For your own records. Nobody else sees it.',

  contact_information: 'Contact information',
  lister_license: 'CEA licence number',
  lister_license_caption: 'We look up the agent’s name in the register.',
  lister_license_checking: 'Looking it up…',
  lister_license_unknown_error: 'No agent is registered under this number',
  lister_name: 'Name',
  lister_mobile: 'Mobile number',
  lister_phone: 'Other phone number',
  lister_email: 'Email',
  lister_email_caption: 'One address per line',
  lister_line: 'LINE ID',
  lister_mobile_error: 'Enter a local mobile number, without spaces',
  lister_email_error: 'Enter an email address, such as name@example.com'
}
