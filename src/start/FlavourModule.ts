import { type CopyRefreshedTokens, copyRefreshedTokensId } from '@core/network/copyRefreshedTokens'
import { BuildProfile } from '@platform/build/BuildProfile'
import { ContainerModule } from 'inversify'
import { copyRefreshedTokens } from '../apps/kvo/stores/auth/copyRefreshedTokens'

const importSembrioTokens = () => import('../apps/sbo/base/sign-in/copyRefreshedTokens')

// Imported lazily, since Sembrio's HTTP client is too large for the initial bundle.
const copySembrioTokens: CopyRefreshedTokens = Object.assign(
  async () => (await importSembrioTokens()).copyRefreshedTokens(),
  {
    untilAnswered: async () => (await importSembrioTokens()).copyRefreshedTokens.untilAnswered?.()
  }
)

// Load the script soon after the start. By the time it is needed, a newer release may have removed it from the server.
if (BuildProfile.current === BuildProfile.Sembrio) setTimeout(() => importSembrioTokens().catch(() => undefined), 5000)

/** Binds the Kelvaro or Sembrio dependencies that are needed before the screens load. */
export const FlavourModule = new ContainerModule(({ bind }) => {
  const own = BuildProfile.select<CopyRefreshedTokens>({ sembrio: copySembrioTokens, default: copyRefreshedTokens })
  bind(copyRefreshedTokensId).toConstantValue(own)
})
