import { perProduct } from './perProduct'

export const en = {
  ...perProduct(
    { 'boost-v2': 'Boost', spotlight: 'Spotlight', zephra: 'Zephra', 'zephra-pro': 'Zephra Pro' },
    {
      'common.duration.label': 'Runs for',
      'common.renewal.plan.value': '{value} days, then renews',
      'inactive.end.date.label': 'Until',
      'active.duration.label': 'Weeks booked',
      'active.credits.used.so.far.label': 'Credits used so far',
      'active.credits.used.so.far.value': '{value}',
      'title.confirm': 'Book {name}?',
      'title.confirm.auto': 'Renew {name} every week?',
      'detail.confirm.auto': 'It renews on {time}, and every 7 days after that.',
      'title.cancel.auto': 'Stop renewing {name}?',
      'detail.cancel.auto': '{name} will then end on {time}.',
      confirmed: '{name} is active',
      renewal_cancelled: '{name} won’t renew',
      what_it_does: 'What {name} does'
    }
  ),
  'ad_product.common.inactive.default.duration.value': '{value} days',
  'ad_product.common.inactive.auto.credits.label': 'Credits',
  'ad_product.common.inactive.credits.value': '{value}',
  'ad_product.common.active.common.listing.expiry.label': 'Listing expires',

  'ad_product.runs_until': 'Runs until {time}',
  'ad_product.renews_on': 'Renews on {time}',
  'ad_product.renew_weekly': 'Renew every week',
  'ad_product.renew_weekly_price': '{price} every 7 days',
  'ad_product.renewal_price': 'It costs {price} each time.',
  // Date and time formats for renewals in this language.
  'ad_product.renewal_day': 'dddd, DD MMM',
  'ad_product.renewal_time': 'dddd, HH:mm',
  'ad_product.book': 'Book for {price}',
  'ad_product.confirmed_auto': 'It renews automatically every week.',
  'ad_product.confirmed_once': 'It ends automatically after 7 days.',
  'ad_product.renewal_cancelled_detail': 'You’ll keep it until it ends.',
  'ad_product.renewal_unknown': 'We couldn’t confirm whether that was changed. Please check before you try again.',
  'ad_product.renewal_offline': 'You’re offline. Nothing was changed. Please try again once you’re connected.',
  desktop: 'Computer',
  mobile: 'Phone',

  'ad_product.amount.needed.activate.zephra': 'Credits needed: {amount}',
  'ad_product.amount.needed.activate.zephra-pro': 'Credits needed: {amount}',
  'ad_product.current.available.balance': 'Your credit balance: {amount}',
  'ad_product.detail.confirm_sub_detail': 'Your credit balance: {amount}',
  'ad_product.detail.confirm_sub_detail.zephra': 'Your credit balance: {amount}',
  'ad_product.detail.confirm_sub_detail.zephra-pro': 'Your credit balance: {amount}',
  'ad_product_.get.unavailable.credit': 'You don’t have enough credits.',
  'listing.product.activate.failure': 'It couldn’t be booked. No credits were taken.',

  'adproduct.boost.name': 'Boost',
  'adproduct.spotlight.name': 'Spotlight',
  'adproduct.zephra.name': 'Zephra',
  'zephra_heads_up.title': '{name} replaces what’s running now',
  'zephra_heads_up.description':
    'Until it ends, these have no effect on your listing, but their days still count down.',
  'zephra_heads_up.section_common_right_title_singular': '{value} credit',
  'zephra_heads_up.section_common_right_title_plural': '{value} credits',
  'zephra_heads_up.product_info_singular': '{days} day left',
  'zephra_heads_up.product_info_plural': '{days} days left',
  'zephra_heads_up.auto_product_info_singular': 'Renewed on {date}, {days} day left',
  'zephra_heads_up.auto_product_info_plural': 'Renewed on {date}, {days} days left',

  'ad_product.spotlight_sunset.title': 'Spotlight is going away',
  'ad_product.spotlight_sunset.description': 'Yours will run until it ends. After that, you can’t book it again.',
  'ad_product.commercial_spotlight_phasing_out.title': 'Spotlight is going away',
  'ad_product.commercial_spotlight_phasing_out.description_full':
    '<b>Commercial listings lose it first.</b> <tab>Yours will run until it ends. After that, you can’t book it again.</tab>'
} as const
