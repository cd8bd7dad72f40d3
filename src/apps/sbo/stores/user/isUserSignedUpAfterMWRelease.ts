import type { UserRecord } from '../../base/user/UserRecord'

/** When market watch came. */
export const MWReleaseDate = { date: '2024-12-09 00:00:00.000000', timezone_type: 3, timezone: 'Asia/Malaysia' }

/** Agents who are newer than market watch need no introduction. */
export const isUserSignedUpAfterMWRelease = (user?: Pick<UserRecord, 'createdDate'>): boolean =>
  (user?.createdDate ?? '') > MWReleaseDate.date
