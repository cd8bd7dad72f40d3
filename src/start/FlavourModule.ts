import { type FollowRenewal, followRenewalId } from '@core/network/followRenewal'
import { BuildProfile } from '@platform/BuildProfile'
import { ContainerModule } from 'inversify'
import { followRenewal } from '../apps/kvo/stores/auth/followRenewal'

const fetchSembrio = () => import('../apps/sbo/base/sign-in/followRenewal')

// Imported late, since its client is too large for the first script.
const followSembrioRenewal: FollowRenewal = Object.assign(async () => (await fetchSembrio()).followRenewal(), {
  untilAnswered: async () => (await fetchSembrio()).followRenewal.untilAnswered?.()
})

// Load the script soon after the start. By the time it is needed, a newer release may have removed it from the server.
if (BuildProfile.current === BuildProfile.Sembrio) setTimeout(() => fetchSembrio().catch(() => undefined), 5000)

/** What a flavour has to provide even before its screens have loaded. */
export const FlavourModule = new ContainerModule(({ bind }) => {
  const own = BuildProfile.select<FollowRenewal>({ sembrio: followSembrioRenewal, default: followRenewal })
  bind(followRenewalId).toConstantValue(own)
})
