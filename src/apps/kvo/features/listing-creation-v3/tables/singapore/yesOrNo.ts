import type { Option } from '../../store/ReferenceData'

export const yesOrNo: readonly Option[] = [
  { code: true, description: 'Yes' },
  { code: false, description: 'No' }
]
