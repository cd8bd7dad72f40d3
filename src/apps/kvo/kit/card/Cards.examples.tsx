import { examples } from '@vimble/catalogue/Examples'
import { BedOutline } from '@vimble/icons/BedOutline'
import { HomeDoorHouseOutline } from '@vimble/icons/HomeDoorHouseOutline'
import { Text } from '@vimble/packages/kelvaro'
import film from '@vimble/video/sample.mp4'
import { useState } from 'react'
import { View } from 'react-native'
import { Sample } from '../examples/Sample'
import { SGListingRegularDesktop } from '../images/listingPreviews'
import { VimbleTabs } from '../pages/VimbleTabs'
import { VimbleProgressBar } from '../VimbleProgressBar'
import { MediaCard } from './MediaCard'
import { SelectionCard } from './SelectionCard'
import { SummaryBox } from './SummaryBox'

const media = [{ text: 'With Zephra' }, { text: 'ประกาศทั่วไป' }]

function Offer() {
  const [tab, setTab] = useState(0)
  return (
    <Sample locale="th">
      <VimbleTabs id="media" items={media} selectedIndex={tab} onTabChange={setTab} />
      {tab === 0 ? (
        <MediaCard type="video" source={film} title="Three times as many leads" subtitle="Your listing moves. ที่อยู่ญี่ปุ่น">
          <Text typography="body/s">12 credits</Text>
        </MediaCard>
      ) : (
        <MediaCard
          type="image"
          source={SGListingRegularDesktop}
          title="ประกาศทั่วไปของคุณอยู่ที่หน้าแรกเมื่อมีผู้ค้นหา"
          subtitle="Buyers see it among all others in the district, in the order of its last repost, and not above them"
        />
      )}
      <MediaCard type="video" title="Without a film" />
    </Sample>
  )
}

const kinds = [
  { id: 'condo', icon: BedOutline, label: 'Condominium' },
  { id: 'house', icon: HomeDoorHouseOutline, label: 'บ้านที่มีที่ดินผืนใหญ่' }
]

function Kinds() {
  const [kind, setKind] = useState('condo')
  return (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      {kinds.map(({ id, ...card }) => (
        <SelectionCard
          key={id}
          id={id}
          {...card}
          isSelected={id === kind}
          onPress={() => setKind(id)}
          style={{ flex: 1 }}
        />
      ))}
    </View>
  )
}

function Progress() {
  const [percentage, setPercentage] = useState(25)
  return (
    <View style={{ gap: 12 }}>
      <VimbleProgressBar label="New watchlist" percentage={percentage} />
      <Text role="button" onPress={() => setPercentage((percentage + 25) % 125)}>
        Next step
      </Text>
    </View>
  )
}

export default examples('Kit: cards', { kelvaro: { MediaCard } }, () => ({
  'Media card': Offer,
  'Selection cards': Kinds,
  'Summary box': (
    <Sample>
      <SummaryBox
        icon={HomeDoorHouseOutline}
        subtitle="3 districts"
        body="Ang Mo Kio, Bishan and Toa Payoh. We tell you of every new listing there, at most once an hour."
        buttonText="Change"
      />
      <SummaryBox subtitle="ที่อยู่ใกล้สถานีรถไฟฟ้า" body="เดินไม่เกินสิบนาที" />
    </Sample>
  ),
  'Progress bar': Progress,
  Tabs: (
    <Sample>
      <VimbleTabs items={media} selectedIndex={1} onTabChange={() => {}} isDisabled />
      <VimbleTabs
        items={['For sale', 'For rent', 'ผู้เช่าเดิมที่อยู่ใกล้'].map(text => ({ text }))}
        selectedIndex={2}
        onTabChange={() => {}}
      />
    </Sample>
  )
}))
