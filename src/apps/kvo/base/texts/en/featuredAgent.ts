/** Texts for booking featured agent slots, which show an agent next to a project, a place or a station. */
export const featuredAgent = {
  'featured_agent.tab.active': 'Your slots',
  'featured_agent.tab.condo': 'Condominiums',
  'featured_agent.tab.hdb': 'HDB estates',
  'featured_agent.tab.new_launches': 'New launches',
  'featured_agent.tab.comm_building': 'Commercial buildings',
  'featured_agent.tab.condo_district': 'Condo districts',
  'featured_agent.tab.retail_district': 'Retail districts',
  'featured_agent.tab.office_district': 'Office districts',
  'featured_agent.tab.industrial_district': 'Industrial districts',
  'featured_agent.tab.residential_district': 'Residential districts',
  'featured_agent.tab.residential_area': 'Residential areas',
  'featured_agent.tab.commercial_district': 'Commercial districts',
  'featured_agent.tab.commercial_area': 'Commercial areas',
  'featured_agent.tab.mrt': 'MRT stations',
  'featured_agent.tab.others': 'Specialities',
  'featured_agent.new_launch_condo': 'New condominiums',
  'featured_agent.new_launch_comm_building': 'New commercial buildings',

  'featured_agent.project_description': 'Be the agent people see when they look at a project.',
  'featured_agent.place_description': 'Be the agent people see when they search in an area.',
  'featured_agent.station_description': 'Be the agent people see when they search near a station.',
  'featured_agent.speciality_description': 'Be the agent people see when they look for the homes you specialise in.',
  'featured_agent.slots_singular': '{amount} slot',
  'featured_agent.slots_plural': '{amount} slots',

  'featured_agent.type.expat': 'Expatriate homes',
  'featured_agent.type.luxury': 'Luxury homes',
  'featured_agent.type.landed': 'Landed homes',

  'featured_agent.duration.30': '30 days',
  'featured_agent.duration.90': '90 days',
  'featured_agent.duration.180': '180 days',
  'featured_agent.priority.sale': 'For sale',
  'featured_agent.priority.rent': 'For rent'
} as const
