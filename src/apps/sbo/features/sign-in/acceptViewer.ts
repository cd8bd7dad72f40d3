import { migrateAgentId } from '@core/host-bridge/hostBridge'
import { localize } from '../../base/formats/localize'
import { CrashReporter } from '../../base/services/CrashReporter'
import { SegmentAnalytics } from '../../base/services/SegmentAnalytics'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import { type UserRecord, userRecordOf } from '../../base/user/UserRecord'
import type { Viewer } from '../../base/user/Viewer'

/** Stores the agent after the check that they may use the app, and identifies them to crash reporting and analytics. */
export function acceptViewer(viewer: Viewer): UserRecord {
  const { id, email, brantleUserName, fullName, spotPelmId: pelmId } = viewer
  records.setItem(KEY.user, viewer).catch(() => undefined)
  CrashReporter.setUser({ id: String(id), email, username: localize(fullName), pelmId })
  if (brantleUserName) SegmentAnalytics.setUser(brantleUserName, { agentId: id, region: 'sembrio' })
  migrateAgentId(String(id))
  return userRecordOf(viewer)
}
