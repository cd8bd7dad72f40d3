import { transient } from '@core/container/container'
import { setDateLanguage } from '@core/dates/dateLanguage'
import { buildProfileId } from '@core/environment/EnvModule'
import { initializeI18n, registerNamespace } from '@core/translations/i18n'
import { TranslationRegistry } from '@core/translations/TranslationRegistry'
import { BuildProfile } from '@platform/BuildProfile'
import { setSpokenLanguage } from '@vimble/foundation/spoken'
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
    const language = await this.language()
    setSpokenLanguage(language)
    setDateLanguage(language)
    await initializeI18n(language)
    for (const registry of this.registries) {
      await registerNamespace(registry.namespace(), registry.resource())
    }
  }

  private async language(): Promise<string> {
    if (this.profile === BuildProfile.Sembrio) return 'en-MY'
    const { locale } = await readRecord('locale').catch(() => ({ locale: undefined }))
    return typeof locale === 'string' && locale ? `${locale}-${this.profile.toUpperCase()}` : 'en-SG'
  }
}
