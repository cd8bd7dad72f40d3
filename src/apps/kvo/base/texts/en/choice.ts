/** Texts of switches, steppers, star ratings and the credit balance. */
export const choice = {
  'balance_credits_info.ad': 'Ad credits',
  'balance_credits_info.prime': 'Prime credits',
  'balance_credits_info.expiring_tag': 'Expiring',
  'balance_credits_info.low_tag': 'Low',
  'numeric_stepper.days': 'Days',
  'rating_stars.out_of_five': '{rating} out of 5',
  'common.yes': 'Yes',
  'common.no': 'No',
  'toggle.on': 'On',
  'toggle.off': 'Off'
} as const
