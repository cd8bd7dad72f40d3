import { LeadStatusHot } from '../../../kit/icons/LeadStatusHot'
import { LeadStatusNewbie } from '../../../kit/icons/LeadStatusNewbie'
import { LeadStatusNormal } from '../../../kit/icons/LeadStatusNormal'
import { LeadStatusOld } from '../../../kit/icons/LeadStatusOld'
import { LeadStatusWarm } from '../../../kit/icons/LeadStatusWarm'
import { LeadQuality } from '../model/leadEnums'

const icons: Partial<Record<string, typeof LeadStatusNormal>> = {
  [LeadQuality.Hot]: LeadStatusHot,
  [LeadQuality.Warm]: LeadStatusWarm,
  [LeadQuality.New]: LeadStatusNewbie,
  [LeadQuality.Old]: LeadStatusOld
}

export function LeadStatusIcon({ leadQuality = '' }: { leadQuality?: string }) {
  const Quality = icons[leadQuality] ?? LeadStatusNormal
  return <Quality />
}
