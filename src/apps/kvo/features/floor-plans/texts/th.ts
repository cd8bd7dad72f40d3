import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'floorplan.gallery-tooltip': 'แตะสองครั้งเพื่อซูม',
  'floorplan.plans': 'แปลนห้อง',
  'floorplan.title': 'แปลนห้อง {page} จาก {count}',
  'floorplan.previous': 'แปลนห้องก่อนหน้า',
  'floorplan.next': 'แปลนห้องถัดไป'
}
