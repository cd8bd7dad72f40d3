import { type Key, singleton } from '@core/container/container'
import {
  DebugApiEnvironment,
  DebugApiEnvironmentRecord,
  debugApiEnvironmentId
} from '@core/environment/DebugApiEnvironmentRecord'
import { HttpClient } from '@core/network/HttpClient'
import { BuildProfile } from '@platform/BuildProfile'
import { type Environment, serviceAddress } from '@platform/settings'
import { ContainerModule, type Newable, type ResolutionContext } from 'inversify'

/** The address of a service. Subclasses define what differs: a path, or an address for each market. */
export class ServiceEndpoint {
  protected readonly service: string = ''
  protected readonly path: string = ''

  /** The market whose address is used, if the service has several. */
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

/** A service with an address for each country. Sembrio uses Malaysia's. */
export class CountryEndpoint extends ServiceEndpoint {
  protected override market(_environment: Environment): string {
    return BuildProfile.select({ singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio: 'my' })
  }
}

/** A service with an address for each build, including Sembrio's own. */
export class MarketEndpoint extends ServiceEndpoint {
  protected override market(_environment: Environment): string {
    return BuildProfile.current
  }
}

type EndpointClass = new () => ServiceEndpoint

/** The endpoint for internal builds. Each call uses the environment that the developer has chosen by then. */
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

/** Binds the client of a service: the shared client with the service's address and defaults. */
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

/** Replaces a service's endpoint with its internal one. */
export function internalModule(
  Endpoint: abstract new () => { domain(): string },
  Internal: Newable<{ domain(): string }>
): ContainerModule {
  return new ContainerModule(({ rebindSync, isBound, bind }) => {
    if (isBound(Endpoint)) rebindSync(Endpoint).to(Internal)
    else bind(Endpoint).to(Internal)
  })
}
