import { setAppLocale } from '@core/translations/appLocale'
import { changeLanguage } from '@core/translations/i18n'
import { setA11yLanguage } from '@vimble/foundation/a11yLabel'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useMemo, useState } from 'react'
import { COUNTRY } from '../../base/constants/build'
import { type Localize, localeContext } from '../../base/contexts/useLocalize'
import { fetchMessages, formatMessageOf, messagesOf } from '../../base/localization/messages'
import { useStore } from '../../stores/StoreProvider'

const RETRY_PAUSE = 2000

/**
 * Provides the translations for the agent's language. After a change, the previous language stays until the new one has
 * loaded.
 */
export const LocaleProvider = observer(({ children }: { children?: ReactNode }) => {
  const { locale } = useStore().appState
  const [shown, setShown] = useState({ locale, messages: messagesOf(locale) })

  useEffect(() => {
    let isCurrent = true
    let timer: ReturnType<typeof setTimeout> | undefined
    const fetch = () =>
      fetchMessages(locale).then(
        messages => isCurrent && setShown(before => (before.messages === messages ? before : { locale, messages })),
        // A browser can't load the texts offline. Until it can, keep the current language.
        () => {
          if (isCurrent) timer = setTimeout(fetch, RETRY_PAUSE)
        }
      )
    void fetch()
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [locale])

  const language = `${shown.locale}-${COUNTRY.toUpperCase()}`
  useEffect(() => {
    void changeLanguage(language)
  }, [language])

  const value = useMemo<Localize | undefined>(() => {
    if (!shown.messages) return undefined
    setA11yLanguage(shown.locale)
    setAppLocale(language)
    return { locale: shown.locale, formatMessage: formatMessageOf(shown.messages) }
  }, [shown, language])
  return value && <localeContext.Provider value={value}>{children}</localeContext.Provider>
})
