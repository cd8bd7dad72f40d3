export const list = {
  'common.rent': 'Rent',
  'lead.reasonForContact.buy': 'Buy',
  'lead.reasonForContact.sell': 'Sell',
  'lead.reasonForContact.let': 'Let',
  'lead.reasonForContact.other': 'Other',

  'leads.tab': 'Leads',
  'leads.new_lead': 'New lead',
  'leads.show_new': 'Show new leads',
  'leads.more_failed': 'The older leads could not be loaded.',
  'leads.unread': 'Unread',
  'leads.contacted': 'Contacted',
  'leads.unnamed': 'Unnamed enquirer',
  'leads.contact_name': 'Contact {name}',
  'leads.header.unread_singular': '{count} unread lead',
  'leads.header.unread_plural': '{count} unread leads',
  'leads.header.help': 'How leads work',
  'leads.education.title': 'See who is serious',
  'leads.education.body': 'Hot leads have looked at many homes lately. Answer them first.',
  'lead.menu': 'Lead options',
  'lead.menu.labels': 'Manage labels',

  'lead.search.bar.placeholder': 'Search by listing or enquirer',
  'lead.search.result_singular': '{count} lead found',
  'lead.search.result_plural': '{count} leads found',

  'common.empty_state.no_exact_matches': 'No exact matches',
  'lead.no_result_filters_match': 'No lead fits all of your filters. Take some off to see more.',
  'lead.empty_result_title': 'No leads here',
  'lead.no_result_for_search': 'Nobody has asked about this yet.',
  'lead.empty_result_desc': 'Once somebody asks about one of your listings, you see it here.',
  'lead.empty_action': 'Go to my listings',

  'leads.lead': 'Lead',
  'leads.quick_contact': 'Contact',
  'leads.floating_bar.whatsapp': 'WhatsApp',
  'leads.floating_bar.email': 'E-mail'
}
