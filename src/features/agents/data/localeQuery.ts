import { appLocale, languageOf } from '@core/translations/appLocale'

/** Query parameter that makes the service return labels in the app's language. */
export const localeQuery = () => ({ locale: languageOf(appLocale()) })
