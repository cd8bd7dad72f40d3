import { injectViewId } from '@platform/react/injectViewId'
import { Divider, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { MAX_DESCRIPTION_TRUNCATED_LENGTH } from '../filterContentCards'
import { FromNow } from './FromNow'
import { linesOf } from './linesOf'
import { NotificationIcon } from './NotificationIcon'
import type { NotificationItem } from './NotificationItem'
import { NotificationLabel } from './NotificationLabel'
import { SwipeAction } from './SwipeAction'
import { SwipeableRow } from './SwipeableRow'

interface NotificationContentProps {
  item: NotificationItem
  /** All callbacks must be stable, because the row only re-renders when its notification changes. */
  onOpen: (item: NotificationItem) => void
  onOptions: (item: NotificationItem) => void
  onPressCta: (item: NotificationItem) => void
  onSwipeRead: (id: string) => Promise<unknown>
  onSwipeDelete: (id: string) => Promise<unknown>
}

const shortened = (description: string) => {
  const text = linesOf(description).join(' ')
  return text.length > MAX_DESCRIPTION_TRUNCATED_LENGTH
    ? `${text.slice(0, MAX_DESCRIPTION_TRUNCATED_LENGTH).trimEnd()}…`
    : text
}

function Content({ item, onOpen, onOptions, onPressCta, onSwipeRead, onSwipeDelete }: NotificationContentProps) {
  const { id, notRead, icon, label, title, description, created, callToAction } = item
  const { color, spacing } = useVimble()
  const { formatMessage } = useLocalize()
  return (
    <SwipeableRow
      hasLeftAction={notRead}
      onOpen={side => (side === 'left' ? onSwipeRead(id) : onSwipeDelete(id))}
      renderAction={(side, dragX) => (
        <SwipeAction
          isDelete={side === 'right'}
          label={formatMessage({ id: side === 'right' ? 'notifications.delete' : 'notifications.read' })}
          color={color(side === 'right' ? 'fill/error/primary' : 'fill/success/primary')}
          dragX={dragX}
        />
      )}
    >
      <Surface backgroundColor="fill/neutral/secondary">
        <View {...injectViewId(`notification-row-${id}`)} style={[styles.row, { padding: spacing('x2') }]}>
          <Touchable
            {...injectViewId('notification-open')}
            style={[styles.body, { gap: spacing('x2') }]}
            onPress={() => onOpen(item)}
          >
            <NotificationIcon icon={icon} notRead={notRead} />
            <View style={styles.texts}>
              <NotificationLabel label={label} />
              <Text typography="label/s">{title}</Text>
              <Text typography="body/xs" color="text/active/secondary">
                {shortened(description)}
              </Text>
            </View>
          </Touchable>
          <View style={styles.end}>
            <FromNow created={created} />
            <Touchable
              {...injectViewId('notification-options')}
              accessibilityLabel={formatMessage({ id: 'notifications.options' }, { title })}
              style={styles.options}
              onPress={() => onOptions(item)}
            >
              <IconDorvelle
                name={IconDorvelle.icons.DotsMore}
                style={{ fontSize: 20, color: color('icon/active/secondary') }}
              />
            </Touchable>
          </View>
        </View>
        {callToAction && (
          <Button
            {...injectViewId('notification-cta')}
            type="secondary"
            small
            style={[styles.button, { marginLeft: 48 + spacing('x4'), marginBottom: spacing('x3') }]}
            onPress={() => onPressCta(item)}
          >
            <Button.Text>{callToAction.label}</Button.Text>
          </Button>
        )}
        <Divider />
      </Surface>
    </SwipeableRow>
  )
}

/** A row with one notification. */
export const NotificationContent = memo(
  Content,
  ({ item: one }, { item: other }) =>
    one.id === other.id && one.clicked === other.clicked && one.viewed === other.viewed
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  body: { flex: 1, flexDirection: 'row' },
  texts: { flex: 1, gap: 4, paddingVertical: 4 },
  end: { alignItems: 'center', paddingTop: 6 },
  options: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  button: { alignSelf: 'flex-start' }
})
