/*
 * Wraps a trash icon in a `DelayedTouchable`, with a translated label because the icon has no
 * text. It deletes nothing itself: `id`, `waitFor` and `onPress` go straight through, so the
 * parent supplies both the action and any competing drag gesture.
 */
import { useLocalize } from '../../base/contexts/useLocalize'
import { IconDorvelle } from '../icons/IconDorvelle'
import { useTheme } from '../theme'
import { DelayedTouchable } from './DelayedTouchable'
import type { DelayedTouchableProps } from './DelayedTouchableProps'

/** Delete button on the corner of a photo or video. */
export function DeleteButton(props: Pick<DelayedTouchableProps, 'id' | 'waitFor' | 'onPress'>) {
  const { propertyPhoto: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <DelayedTouchable
      {...props}
      accessibilityLabel={formatMessage({ id: 'common.delete' })}
      activeOpacity={0.7}
      style={styles.deleteButton}
    >
      <IconDorvelle name={IconDorvelle.icons.Trash} style={styles.deleteIcon} />
    </DelayedTouchable>
  )
}
