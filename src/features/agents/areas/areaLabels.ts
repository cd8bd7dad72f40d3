import type { Area } from '@core/agent-profile/AgentProfile'
import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import type { IconLabelItem } from '../parts/IconLabelList'
import { LevelCode } from './LevelCode'
import { locationListConfig } from './locationListConfig'

/** Names areas as the app does. Those that it does not know are left out. */
const normalize =
  (level: LevelCode) =>
  (areas: readonly Area[] | undefined): IconLabelItem[] =>
    (areas ?? []).flatMap(({ code }) => {
      const name = locationListConfig[level].find(({ id }) => id === code)?.name
      return name ? [{ label: name, icon: PinLocationOutline }] : []
    })

export const normalizeRegions = normalize(LevelCode.Regions)
export const normalizeHdbEstates = normalize(LevelCode.HdbEstates)
