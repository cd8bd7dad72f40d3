export const cardTexts = {
  common_readvertise: 'Readvertise',
  common_readvertise_title: 'Readvertise',
  common_upgrade: 'Upgrade',
  degraded: 'Degraded',
  expired_on_date_template: 'Expired on {date}',
  filters: 'Filters',
  listed_on_date_template: 'Listed on {date}',
  more_actions: 'More actions',
  offline_on_date_template: 'Offline since {date}',
  reactivate: 'Reactivate',
  tier_renews: '{tier}, renews itself',
  time_left: 'Time left'
}
