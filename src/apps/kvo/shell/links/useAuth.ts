import { isInternal } from '../../base/constants/build'
import { ThemeType } from '../../base/constants/common'
import { Environment } from '../../base/constants/environments'
import { LOCALIZATION_CONFIG } from '../../base/constants/localization'
import { LOGIN_STACK, MFA } from '../../base/constants/screenNames'
import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useLocalize } from '../../base/contexts/useLocalize'
import { NavigationService } from '../../base/navigation/NavigationService'
import { first, parseQuery, queryOf } from '../../kit/links/parseQuery'
import { UNSUPPORTED_ACCOUNT_TYPE } from '../../stores/auth/accounts'
import type { Failure } from '../../stores/auth/types'
import { useEnterApp } from '../../stores/auth/useEnterApp'
import { useStore } from '../../stores/StoreProvider'
import { isAutomationLink, withoutCredentials } from './automation'
import { saveLink } from './savedLink'
import type { Link } from './UI'
import { useFollowLink } from './useFollowLink'

type QueryValue = string | string[] | undefined

/** Signs in with the credentials in a UI test's link. Only works in internal builds. */
export function useAuth() {
  const store = useStore()
  const { appState, auth, configs, dashboard } = store
  const { formatMessage } = useLocalize()
  const alertDialog = useAlertDialog()
  const enterApp = useEnterApp()
  const followLink = useFollowLink()

  const alert = (title: string, description?: string) =>
    alertDialog.show({ title, description, buttons: [{ text: formatMessage({ id: 'common.ok' }) }] })

  const showFailure = ({ name, message }: Partial<Failure> = {}) => {
    if (name === UNSUPPORTED_ACCOUNT_TYPE) alert(message ?? formatMessage({ id: 'login.unsupported_account_type' }))
    else alert(formatMessage({ id: 'common.error' }), message ?? formatMessage({ id: 'common.unexpected_error' }))
  }

  const login = async (username: QueryValue, password: QueryValue, onSignedIn: () => void) => {
    appState.isLoading = true
    await auth.login(
      { username: first(username) ?? '', password: first(password) ?? '', grant_type: 'password' },
      isCodeRequired => {
        appState.isLoading = false
        // The link doesn't contain the OTP, so somebody has to type it.
        if (isCodeRequired) return NavigationService.navigate(MFA)
        dashboard.clear()
        store.getIfCreated('listings')?.clear()
        NavigationService.replace(LOGIN_STACK)
        setTimeout(() => {
          enterApp()
          onSignedIn()
        })
      },
      failure => {
        appState.isLoading = false
        showFailure(failure)
      }
    )
    // Hide the loader here, too, because `login` runs neither callback while the phone is offline.
    appState.isLoading = false
  }

  /** Selects a back end for a locale, and resets the configs of all other locales. */
  const selectEnvironment = (name: string, locale: string) => {
    const ENV_SELECT = Object.values(Environment).find(each => each.toLowerCase() === name.toLowerCase())
    const current = configs.getConfigs(locale)
    if (ENV_SELECT && current) configs.setConfigs({ [locale]: { ...current, ENV_SELECT } })
  }

  const loginIfNeeded = async ({ url }: Link): Promise<void> => {
    const isAutomation = isInternal && isAutomationLink(url)
    appState.isAutomationMode = isAutomation
    if (!isAutomation) return
    await store.restored
    const { username, password, env, theme, locale: requestedLocale } = parseQuery(queryOf(url))
    if (auth.isLoggedIn || !(username || password || env)) return

    const locale = LOCALIZATION_CONFIG.supported.find(each => each === first(requestedLocale)) ?? appState.locale
    if (env) selectEnvironment(first(env) ?? '', locale)
    if (!username || !password) {
      if (env) alert('Alert', 'Can not save endpoint!')
      return
    }
    const isNewLocale = locale !== appState.locale
    appState.locale = locale
    if (Object.values<unknown>(ThemeType).includes(first(theme))) appState.theme = first(theme) as string
    await login(username, password, async () => {
      if (isNewLocale) {
        // The app restarts in the link's language, and then opens the saved link.
        await saveLink({ url: withoutCredentials(url) }, auth.data?.user.agentId)
        await appState.changeLocale(locale)
      } else setTimeout(() => followLink({ url }, true), 500)
    })
  }

  return { login, loginIfNeeded }
}
