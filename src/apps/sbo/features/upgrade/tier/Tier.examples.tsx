import { examples } from '@vimble/catalogue/Examples'
import { addTexts } from '../../../base/texts/translate'
import { Sample } from '../../../kit/examples/Sample'
import { Colors } from '../../../kit/styles/Colors'
import { texts } from '../texts'
import { AutoUpgradeToggle } from './AutoUpgradeToggle'
import { CreditSection } from './CreditSection'
import { PromoText } from './PromoText'
import { StandardContent } from './StandardContent'
import { TierFooter } from './TierFooter'
import { TierHeader } from './TierHeader'

addTexts(texts)

const premium = { title: 'Premium', description: 'Above all others.', isPremium: true, tierColor: Colors.premium }
const footer = { tierText: 'Go Premium', tierColor: Colors.premium }
const doNothing = () => undefined

export default examples('Sembrio: tier cards', { core: {} }, () => ({
  Headers: (
    <Sample>
      <TierHeader {...premium} active selected />
      <TierHeader {...premium} disabled />
    </Sample>
  ),
  Footers: (
    <Sample>
      <TierFooter {...footer} />
      <TierFooter {...footer} selectedTier />
      <TierFooter {...footer} selectedTier disabled />
      <TierFooter {...footer} withoutCredit />
      <TierFooter {...footer} premiumInsufficientImage onNavigateToMedia={doNothing} />
    </Sample>
  ),
  Prices: (
    <Sample>
      <CreditSection cost={8} originalCost={10} discountPercentage={20} />
      <PromoText isPromo productDuration={21} promoBase={{ productDuration: 14 }} />
      <StandardContent productDuration={60} listingCost={2} />
    </Sample>
  ),
  'Automatic renewal': (
    <Sample>
      <AutoUpgradeToggle selected enabledAutoUpgrade onSwitchAutoUpgradeValueChange={doNothing} />
      <AutoUpgradeToggle disabled enabledAutoUpgrade={false} onSwitchAutoUpgradeValueChange={doNothing} />
    </Sample>
  )
}))
