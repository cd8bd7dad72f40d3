/** What other features take from here. */
export { CreditDeduction } from './newer/CreditDeduction'
export { formatUpgradeOptions } from './newer/formatUpgradeOptions'
export { UpgradeSelection } from './newer/UpgradeSelection'
export { UpgradeOption } from './older/UpgradeOption'
export { hasPremiumPhotos, isPremium } from './tier/photos'
