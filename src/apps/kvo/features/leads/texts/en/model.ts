import { BuildProfile } from '@platform/build/BuildProfile'

export const model = {
  'lead.section.today': 'Today',
  'lead.section.yesterday': 'Yesterday',
  'lead.section.last_seven_days': 'Last 7 days',
  'lead.section.last_thirty_days': 'Last 30 days',
  'lead.section.earlier': 'Earlier',

  'leads.whatsapp': 'WhatsApp',
  'leads.kvo_whatsapp': `WhatsApp through ${BuildProfile.select({ thailand: 'Tallowen', default: 'Kelvaro' })}`,
  'leads.email': 'Email',
  'leads.sms': 'Text message',
  'leads.call': 'Call',
  'leads.view_phone': 'Viewed your number',
  'leads.line': 'LINE',

  'lead.enquirer.interest.buying': 'Buying a home',
  'lead.enquirer.interest.renting': 'Renting a home',
  'lead.enquirer.interest.selling': 'Selling their home',
  'lead.enquirer.interest.letting': 'Letting their home',
  'lead.enquirer.interest.other': 'Something else',

  'lead.details.looking.for': 'Looking for',
  'lead.details.looking.for.address': '{type} in {district}',
  'lead.details.no.bedrooms.bathrooms': 'Bedrooms and bathrooms',
  'lead.details.no.bedrooms.bathrooms.desc': '{bed} bed, {bath} bath',
  'lead.details.no.recent.contact': 'Agents contacted lately',
  'lead.details.recently.contacts_singular': '{total} agent',
  'lead.details.recently.contacts_plural': '{total} agents',
  'lead.details.recently.contacts_more_than_ten_agents': 'More than 10 agents',

  'lead.whatsapp.for_sale': 'for sale',
  'lead.whatsapp.for_rent': 'for rent',
  'lead.whatsapp.intent.buy': 'buying a home',
  'lead.whatsapp.intent.rent': 'renting a home',
  'lead.whatsapp.intent.sell': 'selling your home',
  'lead.whatsapp.intent.let': 'letting your home',
  'lead.whatsapp.listing_message_template':
    'Hi, this is {agentFullName}. On {contactDate} at {contactTime} you asked about “{listingTitle}” {listingType}: {listingUrl} When would be a good time to talk?',
  'lead.whatsapp.listing_message_template_empty':
    'Hi, on {contactDate} at {contactTime} you asked me about “{listingTitle}” {listingType}: {listingUrl} When would be a good time to talk?',
  'lead.whatsapp.profile_message_template':
    'Hi, this is {agentFullName}. On {contactDate} at {contactTime} you wrote to me about {intent}. Here’s my profile: {profileUrl} When would be a good time to talk?',
  'lead.whatsapp.profile_message_template_empty':
    'Hi, on {contactDate} at {contactTime} you wrote to me about {intent}. Here’s my profile: {profileUrl} When would be a good time to talk?',
  'lead.whatsapp.default_message_template': 'Hi, thank you for your message of {contactDate}. How can I help you?',
  'lead.whatsapp.cobroke_lead_message_template':
    'Hi, thank you for asking about “{listingTitle}” on {contactDate}: {listingUrl} I’m happy to work together. When can your client view it?',
  'lead.whatsapp.cobroke_message_template':
    'Hi {receivingAgentFullName}, this is {sendingAgentFullName}. I have a client for “{listingName}”: {listingUrl} Would you like to work together?',
  'lead.whatsapp.cobroke_message_template_empty':
    'Hi {receivingAgentFullName}, I have a client for “{listingName}”: {listingUrl} Would you like to work together?',

  'lead.preference.months_singular': '{count} month',
  'lead.preference.months_plural': '{count} months',
  'lead.preference.years_singular': '{count} year',
  'lead.preference.years_plural': '{count} years',
  'lead.preference.area': BuildProfile.select({ thailand: '{count} sqm', default: '{count} sqft' }),
  'lead.preference.Nationality': 'Nationality',
  'lead.preference.LeaseTerm': 'Lease',
  'lead.preference.MoveInDate': 'Moves in on',
  'lead.preference.NumberOfOccupants': 'People moving in',
  'lead.preference.Pets': 'Pets',
  'lead.preference.Budget': 'Budget',
  'lead.preference.Occupation': 'Occupation',
  'lead.preference.PassType': 'Residence pass',
  'lead.preference.FurnishingPreference': 'Furnishing',
  'lead.preference.PurchaseTime': 'Wants to buy',
  'lead.preference.PreApprovedLoan': 'Loan approved',
  'lead.preference.Purpose': 'Purpose',
  'lead.preference.ExistingProperty': 'Owns a property',
  'lead.preference.TenantType': 'Tenant type',
  'lead.preference.Message': 'Message',
  'lead.preference.Address': 'Address',
  'lead.preference.PropertyType': 'Property type',
  'lead.preference.SellDate': 'Wants to sell by',
  'lead.preference.PropertySize': 'Floor area',
  'lead.preference.SellPrice': 'Asking price',
  'lead.preference.Negotiable': 'Price negotiable',
  'lead.preference.PropertyAge': 'Age of the building'
} as const
