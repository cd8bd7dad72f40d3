import type { Specialization } from '@core/agent-profile/AgentProfile'
import type { Language, Skill } from '@service/marketplace-bff/AgentProfileApi'

/** Skills that agents can select for their profiles. */
export const skills: Skill[] = [
  ['client_relations', 'Client relations'],
  ['communication_skills', 'Communication'],
  ['crm_tech_tools', 'CRM and tech tools'],
  ['digital_marketing', 'Digital marketing'],
  ['lead_qualification', 'Lead qualification'],
  ['legal_knowledge', 'Legal knowledge'],
  ['market_knowledge', 'Market knowledge'],
  ['sales_negotiation', 'Sales negotiation'],
  ['property_presentation', 'Property presentation'],
  ['time_management', 'Time management']
].map(([code = '', name = ''], index) => ({ id: index + 1, code, name }))

export const specializations: Specialization[] = [
  ['HSALE', 'HDB sale'],
  ['HRENT', 'HDB rental'],
  ['PSALE', 'Private home sale'],
  ['PRENT', 'Private home rental'],
  ['LSALE', 'Landed property sale'],
  ['LRENT', 'Landed property rental'],
  ['COMM', 'Commercial property'],
  ['REL', 'Relocation'],
  ['VAL', 'Valuation'],
  ['MORT', 'Mortgage advice']
].map(([code = '', description = ''], index) => ({ id: index + 1, code, description }))

export const languages: Language[] = [
  ['en', 'English'],
  ['zh', 'Mandarin'],
  ['ms', 'Malay'],
  ['ta', 'Tamil'],
  ['th', 'Thai'],
  ['yue', 'Cantonese'],
  ['nan', 'Hokkien'],
  ['hak', 'Hakka'],
  ['hi', 'Hindi'],
  ['id', 'Indonesian'],
  ['ja', 'Japanese'],
  ['ko', 'Korean'],
  ['vi', 'Vietnamese'],
  ['tl', 'Tagalog'],
  ['fr', 'French'],
  ['de', 'German']
].map(([code = '', name = ''], index) => ({ id: index + 1, code, name }))

const thaiNames: Partial<Record<string, string>> = {
  English: 'อังกฤษ',
  Mandarin: 'จีนกลาง',
  Malay: 'มลายู',
  Tamil: 'ทมิฬ',
  Thai: 'ไทย',
  Cantonese: 'จีนกวางตุ้ง',
  Hokkien: 'จีนฮกเกี้ยน',
  Hakka: 'จีนแคะ',
  Hindi: 'ฮินดี',
  Indonesian: 'อินโดนีเซีย',
  Japanese: 'ญี่ปุ่น',
  Korean: 'เกาหลี',
  Vietnamese: 'เวียดนาม',
  Tagalog: 'ตากาล็อก',
  French: 'ฝรั่งเศส',
  German: 'เยอรมัน',
  'HDB sale': 'ขายแฟลต HDB',
  'HDB rental': 'ให้เช่าแฟลต HDB',
  'Private home sale': 'ขายที่อยู่อาศัยเอกชน',
  'Private home rental': 'ให้เช่าที่อยู่อาศัยเอกชน',
  'Landed property sale': 'ขายบ้านพร้อมที่ดิน',
  'Landed property rental': 'ให้เช่าบ้านพร้อมที่ดิน',
  'Commercial property': 'อสังหาริมทรัพย์เชิงพาณิชย์',
  Relocation: 'การย้ายที่อยู่',
  Valuation: 'การประเมินราคา',
  'Mortgage advice': 'ให้คำปรึกษาสินเชื่อบ้าน'
}

/** Returns the name of a language or speciality in the app's language. */
export const nameIn = (locale: string | undefined, name: string): string => (locale === 'th' && thaiNames[name]) || name

/** Groups of Singapore's postal districts, each with its last district. */
const groups: [code: string, last: number][] = [
  ['A', 8],
  ['B', 10],
  ['C', 11],
  ['D', 14],
  ['E', 16],
  ['F', 18],
  ['G', 20],
  ['H', 24],
  ['I', 28]
]

export const isGroup = (code: string): boolean => groups.some(([group]) => group === code)

/** Returns a group's districts, such as "9–10". */
export function districtsOf(code: string): string {
  const index = groups.findIndex(([group]) => group === code)
  const first = (groups[index - 1]?.[1] ?? 0) + 1
  const last = groups[index]?.[1]
  return first === last ? String(last) : `${first}–${last}`
}

/** Returns the group of a district such as "D15". */
export const groupOfDistrict = (district: string): string | undefined =>
  groups.find(([, last]) => Number(district.slice(1)) <= last)?.[0]
