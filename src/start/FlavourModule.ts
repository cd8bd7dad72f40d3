import { type FollowRenewal, followRenewalId } from '@core/network/followRenewal'
import { BuildProfile } from '@platform/BuildProfile'
import { ContainerModule } from 'inversify'
import { followRenewal } from '../apps/kvo/stores/auth/followRenewal'

const fetchSembrio = () => import('../apps/sbo/base/sign-in/followRenewal')

// Its client is too much for the first script.
const followSembrioRenewal: FollowRenewal = Object.assign(async () => (await fetchSembrio()).followRenewal(), {
  untilAnswered: async () => (await fetchSembrio()).followRenewal.untilAnswered?.()
})

// Soon after the start: by the time it is needed, a release may have taken that script away.
if (BuildProfile.current === BuildProfile.Sembrio) setTimeout(() => fetchSembrio().catch(() => undefined), 5000)

/** What a flavour does also while its screens are not there yet. */
export const FlavourModule = new ContainerModule(({ bind }) => {
  const own = BuildProfile.select<FollowRenewal>({ sembrio: followSembrioRenewal, default: followRenewal })
  bind(followRenewalId).toConstantValue(own)
})
