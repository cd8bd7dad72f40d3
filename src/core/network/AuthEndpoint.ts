import { singleton } from '@core/container/container'
import { type Environment, serviceAddress } from '@platform/build/settings'

@singleton()
export class AuthEndpoint {
  environment(): Environment {
    return 'production'
  }

  domain(): string {
    return serviceAddress('authentication', { environment: this.environment() })
  }
}
