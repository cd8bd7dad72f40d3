import { examples } from '@vimble/catalogue/Examples'
import { Text } from '@vimble/packages/kelvaro'
import { Sample } from '../../../kit/examples/Sample'
import { ServiceOverview } from '../search/ServiceOverview'
import {
  DEFAULT_PROJECT_DATA,
  DEFAULT_TRANSACTION_DATA,
  DEFAULT_UNIT_DATA,
  DEFAULT_VALUATION_DATA
} from '../valuation/samples'
import { Card } from './Card'
import { CardBackgroundType } from './CardBackgroundType'
import { Summary } from './Summary'

const config = { background: CardBackgroundType.White, showBorder: true, showDivider: false, showFeedback: false }
const { title, address, highlights } = DEFAULT_UNIT_DATA
const { price, priceRange, psfPrice, psfRange, description } = DEFAULT_VALUATION_DATA

export default examples('Kelvaro: unit insights', { kelvaro: { Card, Summary } }, () => ({
  'A unit': (
    <Sample>
      <Card header={{ title }} config={config}>
        <Text typography="body/xs">{Object.values(address).join(', ')}</Text>
        <Text typography="body/xs">{Object.values(DEFAULT_PROJECT_DATA).join(' · ')}</Text>
        <Summary title="Highlights" content={highlights} />
      </Card>
    </Sample>
  ),
  'Its value': (
    <Sample>
      <Card header={{ title: price }} config={{ ...config, background: CardBackgroundType.Surface }}>
        <Text typography="body/xs">{priceRange}</Text>
        <Text typography="body/xs">{`${psfPrice} psf (${psfRange})`}</Text>
        <Summary title="How we got there" content={description} />
      </Card>
    </Sample>
  ),
  'Its sales': (
    <Sample>
      <ServiceOverview
        title={DEFAULT_TRANSACTION_DATA.gainPercentage}
        description={`Since ${DEFAULT_TRANSACTION_DATA.gainPeriod}`}
      />
      <Summary title="Past transactions" content={DEFAULT_TRANSACTION_DATA.bulletPoints} />
    </Sample>
  )
}))
