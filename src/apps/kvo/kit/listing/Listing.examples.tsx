/*
 * Catalogue samples that show the listing components in their different states. The shared
 * fragments `performance` and `media` hold the plain samples, and `performance` appears a second
 * time under the Thai locale, where texts from the message catalogue change but literal ones
 * don't. `Ring` is a component of its own because it needs state to step its progress.
 */
import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { CircularProgress } from './CircularProgress'
import { ListingVideo } from './ListingVideo'
import { ListPerformance } from './ListPerformance'
import { PropertyPhoto } from './PropertyPhoto'
import { QualityBadge } from './QualityBadge'
import { QualityScore } from './QualityScore'
import { WarningBadge } from './WarningBadge'

/**
 * Embedded in the URL, so the samples need no image request. The `#` of each colour is written as
 * `%23`, because a bare one would start the URL's fragment.
 */
const photo =
  'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" width="320" height="180"><rect width="320" height="180" fill="%239ED8DA"/><path d="M60 170V90l60-50 60 50v80z" fill="white"/><rect x="200" y="60" width="70" height="110" fill="%23007C80"/></svg>'

/**
 * Four rows with a status, then two without `showPerf`: one for an inactive listing, and one with
 * a message and the layout beside an arrow.
 */
const performance = (
  <>
    {['lead', 'near-lead', 'avg', 'below-avg'].map(status => (
      <ListPerformance key={status} showPerf fact={{ views: { status } }} onPress={() => undefined} />
    ))}
    <ListPerformance isActive={false} />
    <ListPerformance isActive message="Figures come two days after the first posting." rightArrow />
  </>
)

/**
 * Each press adds 0.3 up to a maximum of 1, and a press at 1 starts again from 0: 0.33, 0.63,
 * 0.93, 1, 0.
 */
function Ring() {
  const [progress, setProgress] = useState(0.33)
  return (
    <>
      <CircularProgress progress={progress} />
      <Button title={{ name: 'Further' }} onPress={() => setProgress(progress < 1 ? Math.min(1, progress + 0.3) : 0)} />
    </>
  )
}

/**
 * The second video has neither a file nor an embed code, so it shows the placeholder.
 */
const media = (
  <>
    <View style={{ width: 200 }}>
      <PropertyPhoto photo={{ V550: photo }} />
    </View>
    <ListingVideo data={{ file: 'tour.mp4', thumb: photo }} />
    <ListingVideo data={{}} />
  </>
)

export default examples('Kit: listings', { kelvaro: { ListPerformance } }, () => ({
  Performance: <Sample gap={0}>{performance}</Sample>,
  'Thai performance': (
    <Sample gap={0} locale="th">
      {performance}
    </Sample>
  ),
  Quality: (
    <Sample>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {[100, 85, 40].map(quality => (
          <QualityBadge key={quality} quality={quality} />
        ))}
        <WarningBadge title="Expires soon" />
        <WarningBadge title="ใกล้หมดอายุ" />
      </View>
      <QualityScore percent="+12%" detail="Add a floor plan, so that buyers see how the rooms lie." actionLabel="Add" />
      <QualityScore
        percent="+5%"
        detail="เพิ่มรูปภาพห้องครัวและห้องน้ำ เพื่อให้ผู้ซื้อเห็นที่พักอาศัยได้ครบทุกมุม และตัดสินใจได้เร็วขึ้น"
        actionLabel="เพิ่มรูป"
      />
    </Sample>
  ),
  Progress: (
    <Sample>
      <Ring />
    </Sample>
  ),
  'Photos and videos': <Sample>{media}</Sample>,
  'A video on its way, in Thai': (
    <Sample locale="th">
      <ListingVideo data={{}} />
    </Sample>
  )
}))
