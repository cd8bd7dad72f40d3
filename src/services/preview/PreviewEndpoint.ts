import { singleton } from '@core/container/container'
import { DebugApiEnvironmentRecord } from '@core/environment/DebugApiEnvironmentRecord'
import { path } from '@core/network/path'
import { type Result, success } from '@core/results/Result'
import { BuildProfile } from '@platform/BuildProfile'
import { type Environment, serviceAddress } from '@platform/settings'
import type { Marketplace } from '../wrapper-listings/Marketplace'

export interface PreviewRequest {
  listingId: number | string
  locale: string
  /** Holds "{{listingId}}" where the id goes. */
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
    const malaysia = () => this.getMalaysiaDomain(marketplace)
    return BuildProfile.select({
      singapore: () => this.site('sg'),
      malaysia,
      thailand: () => this.site('th'),
      sembrio: malaysia
    })()
  }

  getMalaysiaDomain(marketplace?: Marketplace): string {
    return this.site(marketplace === 'sbo' ? 'sembrio' : 'my')
  }

  /** Thailand's site is Thai unless its address says otherwise. */
  requiresLocalePrefix(locale: string): boolean {
    return BuildProfile.current === BuildProfile.Thailand && locale === 'en'
  }

  generatePreviewUrl({ listingId, locale, previewPath, marketplace = 'kvo' }: PreviewRequest): Result<string> {
    const template = this.requiresLocalePrefix(locale) ? `/en${previewPath}` : previewPath
    return success(this.domain(marketplace) + template.replace('{{listingId}}', () => path`${listingId}`))
  }

  private site(market: string): string {
    return serviceAddress('preview', { environment: this.environment(), market, path: `/${market}` })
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
