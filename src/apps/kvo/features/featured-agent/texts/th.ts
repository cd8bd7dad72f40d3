import type { Translated } from '../../../base/texts/Texts'
import type { en } from './en'

export const th: Translated<typeof en> = {
  'featured_agent.title': 'สล็อต',
  'featured_agent.search': 'ค้นหาโครงการหรือสถานที่',
  'featured_agent.nothing_found': 'ไม่พบชื่อนี้',
  'featured_agent.load_failed': 'โหลดสล็อตไม่สำเร็จ',
  'featured_agent.expat_slot_description': 'สำหรับบ้านที่เหมาะกับชาวต่างชาติ',
  'featured_agent.luxury_slot_description': 'สำหรับบ้านระดับหรู',
  'featured_agent.landed_slot_description': 'สำหรับบ้านพร้อมที่ดิน',
  'featured_agent.completion_year': 'สร้างเสร็จ: {year}',
  'featured_agent.extension_available': 'ต่ออายุได้',
  'featured_agent.active_agents_singular': 'เอเจนต์ {amount} คน',
  'featured_agent.active_agents_plural': 'เอเจนต์ {amount} คน',
  'featured_agent.active_listings_singular': '{amount} ประกาศ',
  'featured_agent.active_listings_plural': '{amount} ประกาศ',
  'featured_agent.card.booked': 'ของคุณ',
  'featured_agent.card.full': 'เต็ม',
  'featured_agent.card.opens': 'เปิด {date}',
  'featured_agent.no_results_title': 'ไม่มีสล็อต',
  'featured_agent.no_search_results_description': 'ไม่มีสล็อตสำหรับสิ่งที่คุณค้นหา',
  'featured_agent.no_results_description': 'เลือกแท็บอื่น หรือค้นหาโครงการด้วยชื่อ',
  'featured_agent.card.until': 'ถึง {date}',
  'featured_agent.prime_credits_balance': 'ไพรม์เครดิต',
  contact_account_manager: 'ติดต่อผู้ดูแลบัญชี',

  'featured_agent.onboarding.title_1': 'เป็นเอเจนต์ที่ลูกค้าเห็นก่อนใคร',
  'featured_agent.onboarding.left_cta_1': 'ไว้ทีหลัง',
  'featured_agent.onboarding.right_cta_1': 'ดูเพิ่มเติม',
  'featured_agent.onboarding.title_2': 'เลือกที่ที่คุณอยากโดดเด่น',
  'featured_agent.onboarding.description_2': 'จองสล็อตของโครงการ เขต หรือสถานี ทุกคนที่ค้นหาที่นั่นจะเห็นคุณ',
  'featured_agent.onboarding.title_3': 'จำนวนจำกัด',
  'featured_agent.onboarding.description_3': 'แต่ละสล็อตมีเอเจนต์เพียงไม่กี่คน ลูกค้าจึงจำชื่อคุณได้',
  'featured_agent.onboarding.title_4': 'ประกาศของคุณแสดงก่อน',
  'featured_agent.onboarding.description_4': 'เลือกบ้านขายและบ้านเช่าอย่างละหนึ่งประกาศให้อยู่บนสุด',
  'featured_agent.onboarding.title_5': 'สล็อตเต็มหรือยังไม่เปิดใช่ไหม',
  'featured_agent.onboarding.description_5': 'จองล่วงหน้าก่อนสล็อตเปิดได้ และสำหรับสล็อตส่วนใหญ่ เราแจ้งเตือนคุณเมื่อมีที่ว่างได้ด้วย',
  'featured_agent.onboarding.title_6': 'ชำระด้วยไพรม์เครดิต',
  'featured_agent.onboarding.description_6': 'เลือกระยะเวลาที่ต้องการ คุณจะเห็นราคาก่อนยืนยัน',
  'featured_agent.onboarding.prime_credits_header_title': 'เกี่ยวกับไพรม์เครดิต',

  'featured_agent.confirm_authorisation': 'ฉันได้รับอนุญาต',
  'featured_agent.authorisation_cancel': 'ไว้ทีหลัง',
  'featured_agent.authorisation_compliance_title': 'คุณได้รับอนุญาตให้ทำการตลาด {slotName} หรือไม่',
  'featured_agent.authorisation_compliance':
    'โครงการเปิดใหม่ทำการตลาดได้เฉพาะเอเจนต์ที่ผู้พัฒนาโครงการแต่งตั้งเท่านั้น เมื่อดำเนินการต่อ ถือว่าคุณรับรองว่าได้รับการแต่งตั้งเป็นลายลักษณ์อักษร เนื้อหาที่คุณเผยแพร่เป็นไปตามการแต่งตั้งนั้น และคุณจะยกเลิกการจองหากการแต่งตั้งสิ้นสุดลง'
}
