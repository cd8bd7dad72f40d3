import type { featuredAgent as en } from '../en/featuredAgent'
import type { Translated } from '../Texts'

export const featuredAgent: Translated<typeof en> = {
  'featured_agent.tab.active': 'สล็อตของคุณ',
  'featured_agent.tab.condo': 'คอนโดมิเนียม',
  'featured_agent.tab.hdb': 'โครงการ HDB',
  'featured_agent.tab.new_launches': 'โครงการเปิดใหม่',
  'featured_agent.tab.comm_building': 'อาคารเชิงพาณิชย์',
  'featured_agent.tab.condo_district': 'คอนโดตามเขต',
  'featured_agent.tab.retail_district': 'ร้านค้าตามเขต',
  'featured_agent.tab.office_district': 'สำนักงานตามเขต',
  'featured_agent.tab.industrial_district': 'โรงงานตามเขต',
  'featured_agent.tab.residential_district': 'ที่อยู่อาศัยตามเขต',
  'featured_agent.tab.residential_area': 'ที่อยู่อาศัยตามย่าน',
  'featured_agent.tab.commercial_district': 'เชิงพาณิชย์ตามเขต',
  'featured_agent.tab.commercial_area': 'เชิงพาณิชย์ตามย่าน',
  'featured_agent.tab.mrt': 'สถานีรถไฟฟ้า',
  'featured_agent.tab.others': 'ความเชี่ยวชาญ',
  'featured_agent.new_launch_condo': 'คอนโดเปิดใหม่',
  'featured_agent.new_launch_comm_building': 'อาคารเชิงพาณิชย์เปิดใหม่',

  'featured_agent.project_description': 'เป็นเอเจนต์ที่ลูกค้าเห็นเมื่อดูโครงการ',
  'featured_agent.place_description': 'เป็นเอเจนต์ที่ลูกค้าเห็นเมื่อค้นหาในย่านนั้น',
  'featured_agent.station_description': 'เป็นเอเจนต์ที่ลูกค้าเห็นเมื่อค้นหาใกล้สถานี',
  'featured_agent.speciality_description': 'เป็นเอเจนต์ที่ลูกค้าเห็นเมื่อหาบ้านแบบที่คุณเชี่ยวชาญ',
  'featured_agent.slots_singular': '{amount} สล็อต',
  'featured_agent.slots_plural': '{amount} สล็อต',

  'featured_agent.type.expat': 'บ้านสำหรับชาวต่างชาติ',
  'featured_agent.type.luxury': 'บ้านหรู',
  'featured_agent.type.landed': 'บ้านพร้อมที่ดิน',

  'featured_agent.duration.30': '30 วัน',
  'featured_agent.duration.90': '90 วัน',
  'featured_agent.duration.180': '180 วัน',
  'featured_agent.priority.sale': 'ขาย',
  'featured_agent.priority.rent': 'ให้เช่า'
}
