export const en = {
  'buy_ad_credits.title': 'Buy ad credits',
  'buy_ad_credits.ad_credit': '{adCredit} ad credits',
  'buy_ad_credits.price_per_credit': '{pricePerAdCredit} per credit',
  'buy_ad_credits.credit_valid_period': 'Valid from {startDate} to {endDate}',
  'buy_ad_credits.total_ad_credit': 'You get {adCredit} ad credits',
  'buy_ad_credits.subtotal': 'Price',
  'buy_ad_credits.tax': 'Tax',
  'buy_ad_credits.grand_total': 'Total',
  'buy_ad_credits.buy': 'Buy',
  'buy_ad_credits.buy_for': 'Buy for {price}',
  'buy_ad_credits.buying': 'Waiting for the app store',
  'buy_ad_credits.failed': 'The purchase didn’t go through. Please try again.',
  'buy_ad_credits.held':
    'Another agent paid for credits on this phone and hasn’t received them yet. They’ll arrive once that agent signs in here. After that, or once the app store has refunded them, you can buy yours.',
  'buy_ad_credits.bought': 'Your credits are here',
  'buy_ad_credits.invoice': 'Invoice {invoiceId}',
  'buy_ad_credits.offer_failed': 'The offer couldn’t be loaded.',
  'buy_ad_credits.phone_only': 'Credits are sold in the app on your phone.',

  'ad_credit.order_processing': 'Your order is being processed',
  'ad_credit.check_again_later':
    'You’ll get your credits as soon as it’s done. Please check back later. Invoice: {invoiceId}',
  'ad_credit.transaction.error.title': 'The payment failed',
  'ad_credit.transaction.error.desc': 'You didn’t get any credits. Customer care can help you. Invoice: {invoiceId}',
  'ad_credit.transaction.error.paid_back':
    'You didn’t get any credits. Google will refund you within three days, and then you can buy again. Customer care can help you. Invoice: {invoiceId}',

  'purchase-limit-title': 'Need more?',
  'purchase-limit-description': 'The app sells one pack at a time. For larger amounts,',
  'purchase-limit-contact': 'ask your account manager.',

  'customer_care_info.title': 'Questions about a payment?',
  'customer_care_info.desc': 'Customer care is happy to help.',
  'customer_care_info.working_hour': 'Monday to Friday, 9:00 to 18:00'
} as const
