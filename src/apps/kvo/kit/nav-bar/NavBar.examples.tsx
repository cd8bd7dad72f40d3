import { examples } from '@vimble/catalogue/Examples'
import { Sample } from '../examples/Sample'
import { ArrowLeft } from '../icons/ArrowLeft'
import { Cancel } from '../icons/Cancel'
import { NavBar } from './NavBar'

export default examples('Kit: navigation bar', { kelvaro: { NavBar } }, ({ NavBar }) => ({
  Titles: (
    <Sample>
      <NavBar title="Watchlists" borderBottomWidth={1} />
      <NavBar title="ผู้ใหญ่ที่ญี่ปุ่น ซื้อที่ดินใหญ่ใกล้สถานีรถไฟฟ้าในกรุงเทพ" />
      <NavBar
        title="Tell us which districts you want to hear about, and how often"
        titleTypography="label/l"
        numberOfLines={2}
        elevation="soft/down/small"
      />
    </Sample>
  ),
  'With buttons': (
    <Sample>
      <NavBar type="title-caption" title="History" leftIcon={Cancel} borderBottomWidth={1} />
      <NavBar
        type="title-caption"
        title="การแจ้งเตือนทั้งหมดที่คุณยังไม่ได้อ่าน"
        leftIcon={ArrowLeft}
        rightIcon={Cancel}
        elevation="soft/down/small"
      />
      <NavBar type="title-caption" title="" leftIcon={Cancel} />
    </Sample>
  ),
  'With a picture': (
    <Sample>
      <NavBar
        type="title-image"
        title="Search by station"
        body="Choose a line, and up to five of its stations."
        link="How does it work?"
        leftIcon={ArrowLeft}
        backgroundColor="fill/active/tertiary"
        textColor="text/active/tertiary"
      />
      <NavBar type="title-image" title="ค้นหาที่อยู่ตามสถานี" body="เลือกสายรถไฟฟ้าที่ต้องการ" />
    </Sample>
  )
}))
