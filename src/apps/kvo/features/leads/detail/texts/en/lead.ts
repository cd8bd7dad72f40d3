export const lead = {
  'lead.details.quality.HOT': 'Hot lead',
  'lead.details.quality.WARM': 'Warm lead',
  'lead.details.quality.COLD': 'Cold lead',
  'lead.details.quality.NEW': 'New to us',
  'lead.details.quality.OLD': 'Quiet lately',

  'lead.details.enquirer': 'Enquirer',
  'lead.details.name': 'Name',
  'lead.details.phone': 'Phone',
  'lead.details.email': 'Email',
  'lead.details.whatsapp_name': 'WhatsApp name',
  'lead.details.no_contact': 'They didn’t leave any contact details.',
  'lead.details.last_interest': 'Last got in touch',
  'lead.details.history': 'History',
  'lead.details.today.at': 'Today at {time}',

  'lead.missing.title': 'We can’t find this lead',
  'lead.missing.desc': 'It may belong to another agent, or no longer exist.',
  'lead.missing.leads': 'See your leads',

  'lead.enquirer.type.isAgent.description': 'This enquirer is also an agent.',
  'lead.details.enquirer.type.learn.why': 'How do we know?',
  'lead.details.cobroke.learn.more.title': 'They may have a client for you',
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
  'lead.details.insights.empty.desc': 'Once this enquirer looks at more homes, you’ll see what they like here.',

  'lead.lead_feedback': 'Do these details help you?',
  'lead.lead_feedback.title': 'Give feedback',
  'lead.details.disclaimer': 'About these details',
  'lead.details.disclaimer.desc':
    'They come from what the enquirer has told us and looked at. We can’t promise that they’re complete. Only use them to answer this enquiry.',

  'leads.convert_more_leads': 'Win more clients',
  'leads.upgrade_description': 'Upgrade your package to get {features}.',
  'leads.contact_to_upgrade': 'Ask for an upgrade'
} as const
