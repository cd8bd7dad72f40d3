import { examples } from '@vimble/catalogue/Examples'
import { ScrollView, View } from 'react-native'
import { ProductTypes } from '../../base/constants/adProducts'
import type { Locale } from '../../base/constants/build'
import { Sample } from '../examples/Sample'
import { AutomateBoostBooking } from './AutomateBoostBooking'
import { Product } from './Product'
import { Spotlight } from './Spotlight'
import { Tag } from './Tag'
import { Zephra } from './Zephra'

const { Repost, AutoRepost, BoostV2, RankedSpotlight, Zephra: ZephraType, ZephraPro } = ProductTypes
const charges = {
  repost: 0,
  'boost-v2': 5,
  'boost-v2_original': 10,
  'ranked-spotlight': 1,
  zephra: 80,
  'zephra-pro': 140
}
const idle = (productType: string) => ({ productType, isActive: false })
const running = (productType: string) => ({ productType, isActive: true })

const tiles = (
  <ScrollView horizontal>
    <Product product={idle(Repost)} charges={charges} />
    <Product product={{ ...idle(ZephraPro), slotsLeft: 3 }} charges={charges} productSlotCount={{ 'zephra-pro': 3 }} />
    <Product product={{ ...idle(ZephraPro), slotsLeft: 0 }} charges={charges} productSlotCount={{ 'zephra-pro': 0 }} />
    <Product product={idle(BoostV2)} charges={charges} priceInfo={{ 'boost-v2': { level: 'low' } }} />
    <Product product={{ ...idle(RankedSpotlight), isRecommended: true }} charges={charges} />
    <Product
      product={{ ...idle(ZephraType), isNew: true }}
      charges={charges}
      priceInfo={{ zephra: { level: 'high' } }}
    />
  </ScrollView>
)
const runningTiles = (
  <ScrollView horizontal>
    <Product product={running(BoostV2)} isAuto charges={charges} />
    <Product product={running(BoostV2)} isAuto charges={{ 'boost-v2': 0 }} />
    <Product product={running(AutoRepost)} isPaused charges={charges} />
    <Product product={running(ZephraPro)} charges={charges} />
    <Product product={idle(ZephraType)} isDisabled description="Zephra Pro is active" charges={charges} />
  </ScrollView>
)
const tags = (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6 }}>
    {[Repost, BoostV2, RankedSpotlight, ZephraType, ZephraPro].map(type => (
      <Tag key={type} productType={type} />
    ))}
    <Tag productType={AutoRepost} isPaused />
    <Tag productType={ZephraPro} isNeedsAttention />
  </View>
)
const all = (locale: Locale) => (
  <Sample locale={locale}>
    {tags}
    {tiles}
    {runningTiles}
    <AutomateBoostBooking navigation={{ navigate: () => undefined }} />
  </Sample>
)

export default examples('Kit: ad products', { kelvaro: { Product } }, () => ({
  'Tags and tiles': all('en'),
  'Tags and tiles in Thai': all('th'),
  'What a spotlight does': (
    <Sample>
      <Spotlight isDesktop />
    </Sample>
  ),
  'The same on phones': (
    <Sample>
      <Spotlight />
    </Sample>
  ),
  'What Zephra does': (
    <Sample>
      <Zephra />
      <Zephra isDesktop />
    </Sample>
  )
}))
