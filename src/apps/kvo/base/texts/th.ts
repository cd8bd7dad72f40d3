import { adProducts } from './th/adProducts'
import { common } from './th/common'
import { errors } from './th/errors'
import { home } from './th/home'
import { login } from './th/login'
import { mfa } from './th/mfa'
import { netinfo } from './th/netinfo'
import { shell } from './th/shell'

export default { ...common, ...errors, ...login, ...mfa, ...netinfo, ...shell, ...home, ...adProducts }
