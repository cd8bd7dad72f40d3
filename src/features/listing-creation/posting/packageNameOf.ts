import type { UserEntity } from '@core/database/UserEntity'

/** Returns the name of the agent's subscription package, for use in texts. */
export const packageNameOf = (
  user: Pick<UserEntity, 'packageInfoDescription' | 'packageInfoCode'> | null | undefined
): string => user?.packageInfoDescription || user?.packageInfoCode || ''
