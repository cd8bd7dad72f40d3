import { singleton } from '@core/container/container'
import { serviceAddress } from '@platform/settings'

@singleton()
export class AuthEndpoint {
  domain(): string {
    return serviceAddress('authentication')
  }
}
