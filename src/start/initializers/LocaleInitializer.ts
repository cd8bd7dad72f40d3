import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import { appLocale, setAppLocale } from '@core/translations/appLocale'
import { initializeI18n, registerNamespace } from '@core/translations/i18n'
import { TranslationRegistry } from '@core/translations/TranslationRegistry'
import { BuildProfile } from '@platform/build/BuildProfile'
import { setA11yLanguage } from '@vimble/foundation/a11yLabel'
import { AppInitializer } from './AppInitializer'
import { readRecord } from './readRecord'

/** Chooses the language and loads every feature's texts. */
@transient([TranslationRegistry], buildProfileId)
export class LocaleInitializer extends AppInitializer {
  constructor(
    private registries: TranslationRegistry[],
    private profile: BuildProfile
  ) {
    super()
  }

  protected async execute() {
    const storedLocale = await this.storedLocale()
    if (storedLocale) setAppLocale(storedLocale)
    setA11yLanguage(appLocale())
    await initializeI18n(storedLocale ?? 'en-SG')
    for (const registry of this.registries) {
      await registerNamespace(registry.namespace(), registry.resource())
    }
  }

  /** Resolves to undefined at the very first start of a Kelvaro build, where the Kelvaro app chooses the language. */
  private async storedLocale(): Promise<string | undefined> {
    if (this.profile === BuildProfile.Sembrio) return 'en-MY'
    const { locale } = await readRecord('locale').catch(() => ({ locale: undefined }))
    return typeof locale === 'string' && locale ? `${locale}-${this.profile.toUpperCase()}` : undefined
  }
}
