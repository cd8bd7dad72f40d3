/** Paying with credits. */
export const payments = {
  'payment.outcome_unknown':
    'We lost the connection before the answer came. Your credits may have been used: check your balance before you try again.',
  'payment.offline': 'You are offline. No credits were used. Please try again once you are connected.',
  'payment.price_unknown': 'The price is not known yet. Please try again in a moment.'
}
