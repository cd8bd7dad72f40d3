export const payments = {
  'payment.outcome_unknown':
    'We can’t confirm yet whether this worked. It may still be going through, so please wait two minutes before you try again.',
  'payment.done_earlier':
    'Your earlier order went through, so nothing new was ordered. Check it before you order again.',
  'payment.credits_changed':
    'We didn’t hear back about your last order. If it still goes through and you order again, you’ll pay twice.',
  'payment.offline': 'You’re offline. No credits were used. Please try again once you’re connected.',
  'payment.price_unknown': 'We don’t have the price yet. Please try again in a moment.',
  'payment.price_changed': 'The price has changed. Please check the new price before you try again.'
} as const
