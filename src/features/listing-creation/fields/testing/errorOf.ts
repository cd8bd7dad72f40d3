import { getFieldsConfig } from '@core/database/getFieldsConfig'
import { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { ObservableUseCase } from '@core/results/ObservableUseCase'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { lastValueFrom } from 'rxjs'
import type { ListingRepository } from '../../draft/ListingRepository'

export type Fields = Partial<ListingCreationEntity>

type Check<Args extends unknown[]> = new (
  listings: ListingRepository,
  profile: BuildProfile
) => ObservableUseCase<[draftId: string, ...args: Args], unknown>

/** Runs a check on a draft with these fields. Resolves to the error's name and message, or undefined if it passes. */
export async function errorOf<Args extends unknown[]>(
  Check: Check<Args>,
  market: BuildProfile,
  fields: Fields,
  ...args: Args
): Promise<string | undefined> {
  const listings = {
    get: async () => ({ ...ListingCreationEntity.blank, ...fields }),
    getListingConfig: async () => getFieldsConfig(market)
  }
  const check = new Check(listings as unknown as ListingRepository, market)
  const verdict = await lastValueFrom(check.invoke('1', ...args))
  if (verdict.status !== 'failure') return undefined
  const error = verdict.exception as Error
  return [error.name === 'Error' ? error.constructor.name : error.name, error.message]
    .filter(text => text && text !== 'Error')
    .join(': ')
}
