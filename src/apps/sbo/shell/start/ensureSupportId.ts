import { randomHex } from '@platform/device/randomHex'
import { CrashReporter } from '../../base/services/CrashReporter'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'

/** Creates a random UUID (version 4). */
const createId = () =>
  randomHex().replace(
    /^(.{8})(.{4}).(.{3})(.)(.{3})(.{12})$/,
    (_, a, b, c, variant, d, e) => `${a}-${b}-4${c}-${((Number.parseInt(variant, 16) % 4) + 8).toString(16)}${d}-${e}`
  )

/** Identifies this installation to crash reporting. Error screens show the same ID. */
export async function ensureSupportId(): Promise<void> {
  let id = await records.getItem<string>(KEY.uuid).catch(() => null)
  if (!id) {
    id = createId()
    records.setItem(KEY.uuid, id).catch(() => undefined)
  }
  CrashReporter.setUser({ id })
}
