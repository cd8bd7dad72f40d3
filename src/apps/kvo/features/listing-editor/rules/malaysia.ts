import { smallRules } from './smallRules'

export default smallRules({ headline: 'Headline', price: 'Price', bathrooms: 'Bathrooms' })
