export const texts = {
  auto_upgrade: 'Renew automatically',
  auto_upgrade_tip: 'When the tier ends, it is bought again with your credits, until you switch this off.',
  current_upgrade: 'Current tier',
  days_template: '{day} days',
  error_not_enough_credits: 'You do not have enough credits for this tier.',
  error_not_enough_photo: 'Add photos',
  error_not_enough_photo_description: ' to choose this tier: it needs at least 5.',
  go_featured: 'Go Featured',
  go_premium: 'Go Premium',
  go_standard: 'Go Standard',
  highest_upgrade: 'Most seen',
  premium_plus_description: ' puts your listing above all other premium ones.',
  premium_plus_title: 'Premium Plus',
  upgrade_x_discount: '{discount}% off'
}
