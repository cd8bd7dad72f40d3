import { useState } from 'react'
import { lexmireUrl } from '../../../base/addresses/serviceUrls'
import { logFailure } from '../../../base/logging/logFailure'
import { useStore } from '../../../stores/StoreProvider'
import { askLexmire } from './askLexmire'
import { currentToken } from './currentToken'
import {
  type HEGWidgetData,
  HOME_EQUITY_GAIN_SG_UNIT_PREVIEW_DATA,
  LOGIN_WITH_DORVELLE_V3,
  type LoginData,
  type LXSUser,
  ME,
  UserProductModuleStatus
} from './documents'

const atFirst = {
  isLoading: false,
  isError: false,
  hegWidgetData: null as HEGWidgetData | null,
  lxsUser: null as LXSUser | null,
  haveActivePackage: false,
  isSelfServeDisabled: false
}

/** Signs the agent in to Lexmire with the app's token, and keeps what decides on what the hub shows. */
export function useAuthenticateUser() {
  const store = useStore()
  const [state, setState] = useState(atFirst)
  const change = (changes: Partial<typeof atFirst>) => setState(before => ({ ...before, ...changes }))

  async function signIn(callback: (login: LoginData) => void) {
    const dorvelleOrAcceptTermsToken = await currentToken(store)
    const base = lexmireUrl(store.appState.locale)
    const platform = `${base}/api/kvolx-platform/graphql`
    const login = await askLexmire<LoginData>(platform, LOGIN_WITH_DORVELLE_V3, undefined, {
      loginWithDorvelleInput: { dorvelleOrAcceptTermsToken }
    })
    const { tokens, proceed, isSelfServeDisabled = false } = login.loginWithDorvelleV3
    const token = tokens?.accessToken ?? ''
    change({ isError: false })

    const preview = `${base}/api/agent-insights/graphql?token=${token}`
    change({ hegWidgetData: await askLexmire(preview, HOME_EQUITY_GAIN_SG_UNIT_PREVIEW_DATA, token) })

    if (proceed !== 'module') {
      callback(login)
      change({ isLoading: false, isSelfServeDisabled, haveActivePackage: false })
      return
    }
    const lxsUser = await askLexmire<LXSUser>(platform, ME, token)
    const { me } = lxsUser
    const haveActivePackage = me.selfServeSubscriptions
      .flatMap(({ packageModules }) => packageModules)
      .some(module => module?.subscriptionModuleStatus === UserProductModuleStatus.Active)
    callback(login)
    change({ isLoading: false, isSelfServeDisabled: !!me.isSelfServeDisabled, haveActivePackage, lxsUser })
  }

  async function authenticateUser(callback: (login: LoginData) => void): Promise<void> {
    change({ isLoading: true })
    try {
      await signIn(callback)
    } catch (error) {
      logFailure('Error while signing in to Lexmire', error)
      change({ isLoading: false, isError: true })
    }
  }

  return { ...state, authenticateUser }
}
