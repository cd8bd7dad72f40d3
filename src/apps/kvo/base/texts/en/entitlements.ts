export const entitlements = {
  'lead.filter.lead.quality': 'Lead quality',
  'lead.details.insights': 'Lead insights',
  'lead.enquirer.type': 'Enquirer type',
  'lead.download': 'Lead download',
  'lead.labels': 'Labels',

  'market.watch.masscobroke.button': 'Co-broke on several listings in one go, not just one at a time',
  'market.watch.watchlist_no_name_error': 'Enter a name.',
  'market.watch.alert_settings.feedback.thanks_for_feedback': 'Thanks for your feedback',
  'common.share': 'Share',
  'market.watch.watchlist_notifications.price_changes': 'Price changes',
  'upgrade.screen.entitlement.push_notification.title': 'Hourly notifications',
  'adproduct.zephra_pro.name': 'Zephra Pro',

  'upgrade.screen.failure': 'We couldn’t check your package. Please try again.',
  'upgrade.screen.benefit.download.1.title': 'All your leads in one file',
  'upgrade.screen.benefit.download.1.description': 'Sort them, note what you agreed on, and share them with your team.',
  'upgrade.screen.benefit.download.2.title': 'Reply before others do',
  'upgrade.screen.benefit.download.2.description': 'See right away who is worth a call, and win more clients.',
  'upgrade.screen.benefit.download.3.title': 'Less manual work',
  'upgrade.screen.benefit.download.3.description': 'What used to take an evening now takes a minute.',
  'upgrade.screen.benefit.hourlyNotification.1.title': 'New listings within the hour',
  'upgrade.screen.benefit.hourlyNotification.1.description': 'Hear about new listings in your areas the same day.',
  'upgrade.screen.benefit.priceChanges.1.title': 'Bargains for your buyers',
  'upgrade.screen.benefit.priceChanges.1.description': 'See who has dropped their price, and tell your buyers first.',

  'ad_product.zephra-pro.unlock.benefit.1.title': 'More buyers see your listing',
  'ad_product.zephra-pro.unlock.benefit.1.desc': 'It stands out in search results with larger photos.',
  'ad_product.zephra-pro.unlock.benefit.2.title': 'Your name next to it',
  'ad_product.zephra-pro.unlock.benefit.2.desc': 'Buyers see your photo and your agency, and know who to call.',
  'ad_product.zephra-pro.unlock.benefit.3.title': 'Figures that help you sell',
  'ad_product.zephra-pro.unlock.benefit.3.desc': 'See what buyers look at, and what brings enquiries.'
} as const
