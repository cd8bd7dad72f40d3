/** Paying with credits. */
export const payments = {
  'payment.outcome_unknown':
    'We couldn’t find out whether this worked. Your credits may have been used: check your balance before you try again.',
  'payment.not_done': 'Something went wrong. Nothing was done, and no credits were used. Please try again.',
  'payment.offline': 'You are offline. No credits were used. Please try again once you are connected.',
  'payment.price_unknown': 'The price is not known yet. Please try again in a moment.',
  'payment.price_changed': 'The price has changed. Please look at the new one before you try again.'
}
