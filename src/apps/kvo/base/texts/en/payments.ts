/** Paying with credits. */
export const payments = {
  'payment.outcome_unknown':
    'We don’t know yet whether this worked. It may still be under way, so please wait two minutes before you try again.',
  'payment.done_earlier':
    'Your earlier order went through, so nothing new was ordered. Check it before you order again.',
  'payment.credits_changed':
    'Your last order had no answer. If it still comes through and you order again, you pay twice.',
  'payment.offline': 'You are offline. No credits were used. Please try again once you are connected.',
  'payment.price_unknown': 'The price is not known yet. Please try again in a moment.',
  'payment.price_changed': 'The price has changed. Please look at the new one before you try again.'
} as const
