import { adProducts } from './en/adProducts'
import { common } from './en/common'
import { errors } from './en/errors'
import { login } from './en/login'
import { mfa } from './en/mfa'
import { netinfo } from './en/netinfo'

export default { ...common, ...errors, ...login, ...mfa, ...netinfo, ...adProducts }
