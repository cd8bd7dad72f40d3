import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'

const { BackAndroid, Close } = IconDorvelle.icons
const labels: Partial<Record<GlyphName, TextId>> = { [BackAndroid]: 'common.back', [Close]: 'common.close' }

/** Returns the screen reader label for an icon button. */
export function useIconLabel(icon: GlyphName) {
  const { formatMessage } = useLocalize()
  const id = labels[icon]
  return id && formatMessage({ id })
}
