export const autoRepost = {
  'auto_repost.header_title_summary': 'Auto-repost',
  'auto_repost.select_days_and_time': 'Which days and times?',
  'auto_repost.select_duration_section_title': 'For how long?',
  'auto_repost.select_end_date': 'Until when?',
  'auto_repost.start_date': 'First day',
  end_date: 'Last day',
  'auto_repost.change_date': 'Change date',
  'auto_repost.no_schedule': 'No reposts',
  'auto_repost.schedule_add_time': 'Add time',
  'auto_repost.save': 'Save changes',

  'auto_repost.times': 'Days and times',
  'auto_repost.summary': 'Summary',
  'auto_repost.reposted': 'Reposted',
  'auto_repost.every_days': 'every {days} days',
  'auto_repost.reposts': 'Reposts',
  'auto_repost.total_cost': 'Total cost',
  'auto_repost.reposts_left': 'Reposts left',
  'auto_repost.cost_left': 'Remaining cost',
  'auto_repost.spent': 'Used so far',
  'auto_repost.paused': 'This auto-repost is paused',
  'auto_repost.insufficient_credits_title': 'Your credits won’t last',
  'auto_repost.insufficient_credits_description':
    'You have fewer ad credits than these reposts cost. They stop when your credits run out.',

  'auto_repost.schedule_now': 'Schedule now',
  'auto_repost.update': 'Update',
  'auto_repost.stop': 'Stop auto-repost',
  'auto_repost.back_to_listings': 'Back to my listings',

  'auto_repost.confirm_alert_title': 'Schedule these reposts?',
  'auto_repost.confirm_alert_description': 'They cost {credit} Ad Credits in total.',
  'auto_repost.confirm_alert_description_singular': 'They cost {credit} Ad Credit in total.',
  'auto_repost.confirm_alert_subdescription': 'Each repost is charged when it happens.',
  'auto_repost.auto_repost.confirm_stop_title': 'Stop this auto-repost?',
  'auto_repost.auto_repost.confirm_stop_description': 'The remaining reposts won’t happen.',
  'auto_repost.auto_repost.confirm_stop_yes_button': 'Yes, stop it',
  'auto_repost.auto_repost.confirm_stop_no_button': 'No, keep it',
  'auto_repost.confirm_update_title': 'Update this auto-repost?',
  'auto_repost.confirm_update_description':
    'Your listing will be reposted <b>every {recurring} days</b>.\nThe next repost is on <b>{date}</b>.',

  'auto_repost.auto_repost_successful': 'Auto-repost scheduled',
  'auto_repost.edited_successfully': 'Auto-repost updated',
  'auto_repost.stopped_successfully': 'Auto-repost stopped',

  'goodbye_spotlight.title': 'Goodbye, Spotlight',
  'goodbye_spotlight.description': 'Spotlight can’t be bought any more. Zephra takes its place and does more.',
  'goodbye_spotlight.sub_description': 'A Spotlight that is still running stays until it ends.',
  'goodbye_spotlight.button_title': 'Learn more',
  'goodbye_spotlight.web_header_title': 'Spotlight'
} as const
