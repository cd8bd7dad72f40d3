import { adProducts } from './en/adProducts'
import { common } from './en/common'
import { errors } from './en/errors'
import { home } from './en/home'
import { login } from './en/login'
import { mfa } from './en/mfa'
import { netinfo } from './en/netinfo'
import { shell } from './en/shell'

export default { ...common, ...errors, ...login, ...mfa, ...netinfo, ...shell, ...home, ...adProducts }
