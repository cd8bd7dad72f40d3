/** The parts of the upgrade feature that other features use. */
export { CreditDeduction } from './newer/CreditDeduction'
export { enableUpgradeAction, formatUpgradeOptions } from './newer/formatUpgradeOptions'
export { UpgradeSelection } from './newer/UpgradeSelection'
export { UpgradeOptions } from './older/UpgradeOptions'
export { hasPremiumPhotos, isPremium } from './tier/photos'
export { choiceOf, type TierChoice } from './tier/TierChoice'
