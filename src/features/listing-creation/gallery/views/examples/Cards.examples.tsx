import { examples } from '@vimble/catalogue/Examples'
import { GalleryGuideView } from '../GalleryGuideView'
import { GalleryTilesView } from '../GalleryTilesView'
import type { UploadTile } from '../types'
import { Step } from './samples'

const onClick = () => undefined

const english: UploadTile[] = [
  { id: 'video', heading: 'Videos', subHeading: 'Upload or link a video', status: 'IDLE', onClick },
  { id: 'photo', heading: 'Photos', subHeading: 'Uploading 12…', status: 'LOADING', onClick },
  {
    id: 'floorplan',
    heading: 'Floor plans',
    subHeading: '5 floor plans added',
    status: 'SUCCESS',
    onClick,
    isDisabled: true
  },
  { id: 'virtualTour', heading: 'Virtual tours', subHeading: 'Upload failed', status: 'ERROR', onClick }
]
const thai: UploadTile[] = [
  {
    id: 'video',
    heading: 'วิดีโอ',
    subHeading: 'เพิ่มแล้ว 2 วิดีโอ (กำลังสร้างวิดีโอ AI)',
    status: 'SUCCESS',
    onClick
  },
  {
    id: 'photo',
    heading: 'รูปภาพ',
    subHeading: { added: 'เพิ่มแล้ว 12 รูป & ตั้งชื่อแล้ว 10 รูป', suspended: 'ถูกระงับ 2 รูป' },
    status: 'ERROR',
    onClick
  },
  { id: 'floorplan', heading: 'แปลนห้อง', subHeading: 'มี 12 แปลนในคลังของเรา', status: 'IDLE', onClick },
  { id: 'virtualTour', heading: 'ทัวร์เสมือนจริง', subHeading: 'แนบลิงก์ทัวร์ 360°', status: 'IDLE', onClick }
]

export default examples('Gallery: upload cards', { listingCreation: {} }, () => ({
  'Four states': (
    <Step>
      <GalleryGuideView
        texts={{
          heading: 'Add photos, videos and more',
          subHeading: 'Listings with good photos get more enquiries.',
          openGuide: 'Guide'
        }}
        onGuideBtnPress={onClick}
      />
      <GalleryTilesView tiles={english} />
    </Step>
  ),
  'Long texts': (
    <Step>
      <GalleryGuideView
        texts={{
          heading: 'เพิ่มรูปภาพ วิดีโอ และอื่น ๆ',
          subHeading: 'ประกาศที่มีรูปสวยได้รับการติดต่อมากกว่า',
          openGuide: 'วิธีถ่ายรูป'
        }}
        onGuideBtnPress={onClick}
      />
      <GalleryTilesView tiles={thai} />
    </Step>
  )
}))
