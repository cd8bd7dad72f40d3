import { appLocale, languageOf } from '@core/translations/appLocale'

/** Query for names in the app's language. */
export const localeQuery = () => ({ locale: languageOf(appLocale()) })
