export const texts = {
  empty_leads_description: 'Enquiries about your listings and your profile show up here.',
  empty_leads_title: 'No leads yet',
  filter_result_empty_desc: 'Take some filters off to see more of your leads.',
  filter_result_empty_title: 'No leads match your filters',
  leads_active_listing: 'Active listings',
  leads_hot: 'Hot',
  leads_non_agent: 'Non-agents',
  leads_search_bar_placeholder: 'Search your leads',
  leads_section_earlier: 'Earlier',
  leads_section_last_seven_days: 'Last 7 days',
  leads_section_last_thirty_days: 'Last 30 days',
  leads_section_today: 'Today',
  leads_section_yesterday: 'Yesterday',
  leads_unread_toggle: 'Unread',
  search_result_empty_desc: 'Choose another listing or enquirer, or clear the search.',
  search_result_empty_title: 'No leads found'
}
