export const entitlements = {
  'lead.filter.lead.quality': 'Lead quality',
  'lead.details.insights': 'Lead insights',
  'lead.enquirer.type': 'Enquirer type',
  'lead.download': 'Lead download',
  'lead.labels': 'Labels',

  'market.watch.masscobroke.button': 'Co-broke with many agents',
  'common.share': 'Share',
  'market.watch.watchlist_notifications.price_changes': 'Price changes',
  'upgrade.screen.entitlement.push_notification.title': 'Hourly notifications',
  'adproduct.zephra_pro.name': 'Zephra Pro',

  'upgrade.screen.benefit.download.1.title': 'All your leads in one file',
  'upgrade.screen.benefit.download.1.description': 'Sort them, note what you agreed on, and share them with your team.',
  'upgrade.screen.benefit.download.2.title': 'Answer before others do',
  'upgrade.screen.benefit.download.2.description': 'See at once who is worth a call, and win more customers.',
  'upgrade.screen.benefit.download.3.title': 'Less work by hand',
  'upgrade.screen.benefit.download.3.description': 'What took an evening is done in a minute.',
  'upgrade.screen.benefit.hourlyNotification.1.title': 'News every hour',
  'upgrade.screen.benefit.hourlyNotification.1.description':
    'Hear of new listings in your areas before the day is over.',
  'upgrade.screen.benefit.priceChanges.1.title': 'Every change of a price',
  'upgrade.screen.benefit.priceChanges.1.description': 'Know who has lowered their price, and tell your buyers first.',

  'ad_product.zephra-pro.unlock.benefit.1.title': 'More buyers see your listing',
  'ad_product.zephra-pro.unlock.benefit.1.desc': 'It stands out in search results with larger photos.',
  'ad_product.zephra-pro.unlock.benefit.2.title': 'Your name beside it',
  'ad_product.zephra-pro.unlock.benefit.2.desc': 'Buyers see your photo and your agency, and know whom to call.',
  'ad_product.zephra-pro.unlock.benefit.3.title': 'Figures that help you sell',
  'ad_product.zephra-pro.unlock.benefit.3.desc': 'See what buyers look at, and what brings enquiries.'
} as const
