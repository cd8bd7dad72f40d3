import type { ColorToken } from '@vimble/theme/tokenPaths'

interface QualityStyles {
  text: ColorToken
  background: ColorToken
}

const stylesByQuality: Record<string, QualityStyles> = {
  HOT: { text: 'text/active/tertiary', background: 'fill/active/primary' },
  WARM: { text: 'text/active/tertiary', background: 'fill/warning/primary' },
  NEW: { text: 'text/active/tertiary', background: 'fill/success/primary' },
  OLD: { text: 'text/active/primary', background: 'fill/neutral/tertiary' }
}
const plain: QualityStyles = { text: 'text/active/primary', background: 'fill/neutral/primary' }

export const useLeadQualityStyles = (quality?: string): QualityStyles => stylesByQuality[quality ?? ''] ?? plain
