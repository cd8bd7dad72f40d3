export const lead = {
  'lead.details.quality.HOT': 'Hot lead',
  'lead.details.quality.WARM': 'Warm lead',
  'lead.details.quality.COLD': 'Cold lead',
  'lead.details.quality.NEW': 'New to us',
  'lead.details.quality.OLD': 'Quiet of late',

  'lead.details.enquirer': 'Enquirer',
  'lead.details.name': 'Name',
  'lead.details.phone': 'Phone',
  'lead.details.email': 'Email',
  'lead.details.whatsapp_name': 'WhatsApp name',
  'lead.details.no_contact': 'They have left no way to reach them.',
  'lead.details.last_interest': 'Last got in touch',
  'lead.details.history': 'History',
  'lead.details.today.at': 'Today at {time}',

  'lead.missing.title': 'We can’t find this lead',
  'lead.missing.desc': 'It may be another agent’s, or no longer there.',
  'lead.missing.leads': 'See your leads',

  'lead.enquirer.type.isAgent.description': 'This enquirer is an agent, too.',
  'lead.details.enquirer.type.learn.why': 'How do we know?',
  'lead.details.cobroke.learn.more.title': 'They may have a customer for you',
  'lead.details.isAgent.learn.more':
    'Their number or email address belongs to an agent’s account. Call them if you would like to co-broke.',

  'lead.enquirer.interest.in': 'Interested in',
  'lead.details.listing.SALE': 'For sale',
  'lead.details.listing.RENT': 'For rent',
  'lead.details.listing.id': 'ID {listingId}',
  'lead.details.listing.view': 'View listing',
  'lead.details.listing.leads': 'All its leads',

  'lead.details.preferences': 'What they are looking for',
  'lead.details.insights.empty.title': 'Nothing known yet',
  'lead.details.insights.empty.desc': 'Once this enquirer looks at more homes, you see here what they like.',

  'lead.lead_feedback': 'Do these details help you?',
  'lead.lead_feedback.title': 'Give feedback',
  'lead.details.disclaimer': 'About these details',
  'lead.details.disclaimer.desc':
    'They come from what the enquirer has told us and looked at. We cannot promise that they are complete. Use them only to answer this enquiry.',

  'leads.convert_more_leads': 'Win more customers',
  'leads.upgrade_description': 'Upgrade your package to get {features}.',
  'leads.contact_to_upgrade': 'Ask for an upgrade'
} as const
