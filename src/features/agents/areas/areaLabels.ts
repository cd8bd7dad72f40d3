import type { Area } from '@core/agent-profile/AgentProfile'
import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import type { IconLabelItem } from '../parts/IconLabelList'
import { LevelCode } from './LevelCode'
import { locationListConfig } from './locationListConfig'

/** Labels areas with the app's own names. Areas with unknown codes are left out. */
const normalize =
  (level: LevelCode) =>
  (areas: readonly Area[] | undefined): IconLabelItem[] =>
    (areas ?? []).flatMap(({ code }) => {
      const name = locationListConfig[level].find(({ id }) => id === code)?.name
      return name ? [{ label: name, icon: PinLocationOutline }] : []
    })

export const normalizeRegions = normalize(LevelCode.Regions)
export const normalizeHdbEstates = normalize(LevelCode.HdbEstates)
