import type { UserEntity } from '@core/database/UserEntity'

/** The agent's package as texts name it. */
export const packageNameOf = (
  user: Pick<UserEntity, 'packageInfoDescription' | 'packageInfoCode'> | null | undefined
): string => user?.packageInfoDescription || user?.packageInfoCode || ''
