import { singleton } from '@core/container/container'
import { DebugApiEnvironmentRecord } from '@core/environment/DebugApiEnvironmentRecord'
import { path } from '@core/network/path'
import { type Result, success } from '@core/results/Result'
import { BuildProfile } from '@platform/build/BuildProfile'
import { type Environment, serviceAddress } from '@platform/build/settings'
import { Marketplace } from '../wrapper-listings/Marketplace'

export interface PreviewRequest {
  listingId: number | string
  locale: string
  /** Contains "{{listingId}}" as the placeholder for the ID. */
  previewPath: string
  marketplace?: Marketplace
}

/** The marketplaces' web sites, where buyers see a listing. */
@singleton()
export class PreviewEndpoint {
  protected environment(): Environment {
    return 'production'
  }

  domain(marketplace?: Marketplace): string {
    const { current } = BuildProfile
    const isMalaysian = current === BuildProfile.Malaysia || current === BuildProfile.Sembrio
    return isMalaysian ? this.getMalaysiaDomain(marketplace) : this.site('marketplace-web', current)
  }

  getMalaysiaDomain(marketplace?: Marketplace): string {
    return marketplace === Marketplace.Sbo ? this.site('sembrio-web') : this.site('marketplace-web', 'my')
  }

  /** Thailand's site is in Thai unless the path starts with a locale. */
  requiresLocalePrefix(locale: string): boolean {
    return BuildProfile.current === BuildProfile.Thailand && locale === 'en'
  }

  generatePreviewUrl({ listingId, locale, previewPath, marketplace }: PreviewRequest): Result<string> {
    const template = this.requiresLocalePrefix(locale) ? `/en${previewPath}` : previewPath
    return success(this.domain(marketplace) + template.replace('{{listingId}}', () => path`${listingId}`))
  }

  private site(service: string, market?: string): string {
    return serviceAddress(service, { environment: this.environment(), market })
  }
}

@singleton(DebugApiEnvironmentRecord)
export class InternalPreviewEndpoint extends PreviewEndpoint {
  constructor(private record: DebugApiEnvironmentRecord) {
    super()
  }

  override environment(): Environment {
    return this.record.get()
  }
}
