import { appLocale, languageOf } from '@core/translations/appLocale'

/** In which the service is to name things. */
export const inOwnLanguage = () => ({ locale: languageOf(appLocale()) })
