import { smallRules } from './smallRules'

export default smallRules({ headline: 'พาดหัว', price: 'ราคา', bathrooms: 'ห้องน้ำ' })
