import { adProducts } from './th/adProducts'
import { common } from './th/common'
import { errors } from './th/errors'
import { login } from './th/login'
import { mfa } from './th/mfa'
import { netinfo } from './th/netinfo'

export default { ...common, ...errors, ...login, ...mfa, ...netinfo, ...adProducts }
