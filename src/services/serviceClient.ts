import { type Key, singleton } from '@core/container/container'
import {
  DebugApiEnvironment,
  DebugApiEnvironmentRecord,
  debugApiEnvironmentId
} from '@core/environment/DebugApiEnvironmentRecord'
import { HttpClient } from '@core/network/HttpClient'
import { BuildProfile } from '@platform/build/BuildProfile'
import { type Environment, serviceAddress } from '@platform/build/settings'
import { ContainerModule, type Newable, type ResolutionContext } from 'inversify'

/** Determines the base URL of a service. Subclasses define what differs: a path, or a URL for each market. */
export class ServiceEndpoint {
  protected readonly service: string = ''
  protected readonly path: string = ''

  /** The market whose base URL is used, for services with one URL per market. */
  protected market(_environment: Environment): string {
    return 'all'
  }

  addressIn(environment: Environment): string {
    return serviceAddress(this.service, { environment, market: this.market(environment), path: this.path })
  }

  domain(): string {
    return this.addressIn('production')
  }
}

/** Endpoint of a service with one base URL per country. Sembrio uses Malaysia's. */
export class CountryEndpoint extends ServiceEndpoint {
  protected override market(_environment: Environment): string {
    return BuildProfile.select({ singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio: 'my' })
  }
}

/** Endpoint of a service with one base URL per market, including Sembrio's own. */
export class MarketEndpoint extends ServiceEndpoint {
  protected override market(_environment: Environment): string {
    return BuildProfile.current
  }
}

type EndpointClass = new () => ServiceEndpoint

/**
 * Returns an endpoint for internal builds. Each request uses the environment that the developer has selected by then.
 */
export function internalEndpoint(Endpoint: EndpointClass) {
  @singleton(DebugApiEnvironmentRecord)
  class InternalEndpoint extends Endpoint {
    constructor(private environment: DebugApiEnvironmentRecord) {
      super()
    }

    override domain(): string {
      return this.addressIn(this.environment.get())
    }
  }
  return InternalEndpoint
}

/** Like `internalEndpoint`, but keeps the environment in which it was created. */
export function fixedInternalEndpoint(Endpoint: EndpointClass) {
  @singleton(debugApiEnvironmentId)
  class InternalEndpoint extends Endpoint {
    constructor(private environment: DebugApiEnvironment) {
      super()
    }

    override domain(): string {
      return this.addressIn(this.environment)
    }
  }
  return InternalEndpoint
}

type Defaults = Omit<Parameters<HttpClient['extend']>[0], 'prefix'>

/** Binds a service's HTTP client: the shared client with the service's base URL and defaults. */
export function serviceModule(
  clientId: Key<HttpClient>,
  Endpoint: abstract new () => { domain(): string },
  defaults: (context: ResolutionContext) => Defaults = () => ({})
): ContainerModule {
  return new ContainerModule(({ bind }) => {
    bind(clientId).toDynamicValue(context =>
      context.get(HttpClient).extend({ prefix: context.get(Endpoint).domain(), ...defaults(context) })
    )
  })
}

/** Replaces a service's endpoint with the one for internal builds. */
export function internalModule(
  Endpoint: abstract new () => { domain(): string },
  Internal: Newable<{ domain(): string }>
): ContainerModule {
  return new ContainerModule(({ rebindSync, isBound, bind }) => {
    if (isBound(Endpoint)) rebindSync(Endpoint).to(Internal)
    else bind(Endpoint).to(Internal)
  })
}
