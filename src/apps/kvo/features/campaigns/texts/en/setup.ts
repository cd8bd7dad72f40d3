export const setup = {
  'promote_listing.campaign.listing.priority': 'Priority',
  'promote_listing.edit.campaign.listing.priority.appearances.search.1':
    'The higher it is, the more often buyers see your',
  'promote_listing.edit.campaign.listing.priority.appearances.search.2': ' listing in their search results.',
  'promote_listing.priority.low': 'Low',
  'promote_listing.priority.medium': 'Medium',
  'promote_listing.priority.high': 'High',
  'promote_listing.priority.highest': 'Highest',
  'promote_listing.campaign.listing.daily.budget': 'Daily budget',
  'promote_listing.edit.campaign.daily.budget.value': '{value} a day',
  'promote_listing.edit.campaign.daily.budget.value.desc': 'at most, in credits. The first day is paid when you start.',
  'promote_listing.campaign.listing.campaign.duration': 'Duration',
  'promote_listing.duration_singular': '{days} day, until {date}',
  'promote_listing.duration_plural': '{days} days, until {date}',
  'promote_listing.until': 'Until {date}',
  'promote_listing.edit.campaign.time.listing.expires_singular': 'Your listing expires in {remainingDays} day.',
  'promote_listing.edit.campaign.time.listing.expires_plural': 'Your listing expires in {remainingDays} days.',

  'promote_listing.campaign.footer.appearance.searches': 'Appearances per day',
  'promote_listing.campaign.footer.balance': 'Credits left',
  'promote_listing.campaign.footer.est.daily.result': 'What you can expect per day',
  'promote_listing.campaign.footer.total.prime.credit.usage': 'Credits for one day',

  'promote_listing.set_up': 'Set up your campaign',
  'promote_listing.start': 'Start the campaign',
  'promote_listing.started': 'Your listing is promoted until {date}.',
  'promote_listing.refused': 'The campaign couldn’t be started. No credits were taken. Please try again.',
  'promote_listing.not_enough_credits': 'You don’t have enough credits',
  'promote_listing.preview': 'How buyers see it',
  'promote_listing.similar_singular': '{count} similar listing is promoted now.',
  'promote_listing.similar_plural': '{count} similar listings are promoted now.',
  'promote_listing.action.banner.description.1': 'New to promoted listings? See what they do for you.',
  'promote_listing.action.banner.description.2': 'Promoted listings appear more often when buyers search.',

  'promote_listing.edit.title': 'Edit campaign',
  'promote_listing.edit.campaign.alert.title': 'Save these changes?',
  'promote_listing.edit.campaign.alert.description': 'They apply from now on.',
  'promote_listing.edit.campaign.alert.subDescription': 'What you’ve paid for today stays the same.',
  'promote_listing.edited': 'Your campaign has been changed.',
  'promote_listing.edit_refused': 'The campaign couldn’t be changed. Please try again.',
  'promote_listing.edit_unknown': 'We couldn’t confirm whether your changes were saved. Please check.',

  low_quality_score: 'Your listing could be better',
  'promote_listing.low.quality.score.desc':
    'Buyers respond more to listings with a high quality score. Improve yours first to get more from your campaign.',
  'promote_listing.intro.learn.more': 'Learn more',
  improve_quality_score: 'Improve the listing',

  'oops.sorry': 'Sorry, that didn’t work',
  'something.wrong.try.again.later': 'Something went wrong. Please try again later.',

  'promote_listing.onboarding.title_1': 'Be seen by more buyers',
  'promote_listing.onboarding.description_1':
    'A promoted listing appears more often, and higher up, when buyers search in its area.',
  'promote_listing.onboarding.title_2': 'You decide what it costs',
  'promote_listing.onboarding.description_2':
    'Choose a priority, a budget for each day, and how long the campaign runs. You can change them at any time.',
  'promote_listing.onboarding.title_3': 'See what it brings',
  'promote_listing.onboarding.description_3':
    'The campaign report shows day by day how often buyers saw your listing, and what you paid.'
} as const
