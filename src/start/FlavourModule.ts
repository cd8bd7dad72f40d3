import { type FollowRenewal, followRenewalId } from '@core/network/followRenewal'
import { BuildProfile } from '@platform/BuildProfile'
import { ContainerModule } from 'inversify'
import { followRenewal } from '../apps/kvo/stores/auth/followRenewal'

/** What a flavour does also while its screens are not there yet. */
export const FlavourModule = new ContainerModule(({ bind }) => {
  const own = BuildProfile.select<FollowRenewal | undefined>({ sembrio: undefined, default: followRenewal })
  if (own) bind(followRenewalId).toConstantValue(own)
})
