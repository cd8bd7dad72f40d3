import type { UserRecord } from '../../base/user/UserRecord'

/** When market watch was released. */
export const MWReleaseDate = { date: '2024-12-09 00:00:00.000000', timezone_type: 3, timezone: 'Asia/Malaysia' }

/** Returns whether the agent signed up after the release of market watch, and so needs no introduction to it. */
export const isUserSignedUpAfterMWRelease = (user?: Pick<UserRecord, 'createdDate'>): boolean =>
  (user?.createdDate ?? '') > MWReleaseDate.date
