import { useState } from 'react'
import { lexmireUrl } from '../../../base/addresses/serviceUrls'
import { logFailure } from '../../../base/logging/logFailure'
import { RequestError } from '../../../base/network/RequestError'
import { useStore } from '../../../stores/StoreProvider'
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
import { queryLexmire } from './queryLexmire'

const initialState = {
  isLoading: false,
  isError: false,
  hegWidgetData: null as HEGWidgetData | null,
  lxsUser: null as LXSUser | null,
  haveActivePackage: false,
  isSelfServeDisabled: false
}

/** Signs the agent in to Lexmire with the app's token, and holds the data that determines the hub's sections. */
export function useAuthenticateUser() {
  const store = useStore()
  const [state, setState] = useState(initialState)
  const updateState = (changes: Partial<typeof initialState>) => setState(before => ({ ...before, ...changes }))

  async function signIn(callback: (login: LoginData) => void) {
    const base = lexmireUrl(store.appState.locale)
    const platform = `${base}/api/kvolx-platform/graphql`
    const logIn = (token: string) => queryLexmire<LoginData>(platform, LOGIN_WITH_DORVELLE_V3, undefined, { token })
    const login = await logIn(await currentToken(store)).catch(async error => {
      // Refresh the token after a 401: if the phone's clock is slow, an expired token looks valid.
      const isUnauthorized = error instanceof RequestError && error.response?.status === 401
      const refreshedToken = isUnauthorized ? await store.auth.waitForToken() : undefined
      if (!refreshedToken) throw error
      return logIn(refreshedToken)
    })
    const { tokens, proceed, isSelfServeDisabled = false } = login.loginWithDorvelleV3
    const token = tokens?.accessToken ?? ''
    updateState({ isError: false })

    const preview = `${base}/api/agent-insights/graphql?token=${token}`
    const previewRequest = queryLexmire<HEGWidgetData>(preview, HOME_EQUITY_GAIN_SG_UNIT_PREVIEW_DATA, token)
    // Without a Lexmire token, the hub still opens, but the service may refuse the preview.
    updateState({ hegWidgetData: await (token ? previewRequest : previewRequest.catch(() => null)) })

    if (proceed !== 'module') {
      callback(login)
      updateState({ isLoading: false, isSelfServeDisabled, haveActivePackage: false })
      return
    }
    const lxsUser = await queryLexmire<LXSUser>(platform, ME, token)
    const { me } = lxsUser
    const haveActivePackage = (me.selfServeSubscriptions ?? [])
      .flatMap(({ packageModules }) => packageModules)
      .some(module => module?.subscriptionModuleStatus === UserProductModuleStatus.Active)
    callback(login)
    updateState({ isLoading: false, isSelfServeDisabled: !!me.isSelfServeDisabled, haveActivePackage, lxsUser })
  }

  /** Signs the agent in and loads the hub's data. If `isSilent` is set, the current content stays visible meanwhile. */
  async function authenticateUser(callback: (login: LoginData) => void, isSilent = false): Promise<void> {
    if (!isSilent) updateState({ isLoading: true })
    try {
      await signIn(callback)
    } catch (error) {
      logFailure('Error while signing in to Lexmire', error)
      if (!isSilent) updateState({ isLoading: false, isError: true })
    }
  }

  return { ...state, authenticateUser }
}
