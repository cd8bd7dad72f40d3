import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { useId } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { CentreSheet } from './CentreSheet'
import { linesOf } from './linesOf'
import type { NotificationItem } from './NotificationItem'

interface ExpandedNotificationBottomSheetProps {
  isVisible: boolean
  onClose: () => void
  title: string
  description: string
  ctaButton?: NotificationItem['callToAction']
  sendAnalytics?: () => void
}

const MAX_HEIGHT = 600

/** Estimates the sheet's height from the length of its texts. */
export const heightOf = (title: string, description: string, hasButton: boolean) =>
  Math.min(MAX_HEIGHT, 90 + title.length + description.length + (hasButton ? 80 : 0))

/** Shows a notification in full. */
export function ExpandedNotificationBottomSheet({
  isVisible,
  onClose,
  title,
  description,
  ctaButton,
  sendAnalytics
}: ExpandedNotificationBottomSheetProps) {
  const titleID = useId()
  const pressCta = () => {
    sendAnalytics?.()
    onClose()
    ctaButton?.onPress()
  }
  return (
    <CentreSheet
      isOpen={isVisible}
      onClose={onClose}
      height={heightOf(title, description, !!ctaButton)}
      titleID={titleID}
    >
      <Text nativeID={titleID} role="heading" typography="label/l" numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <ScrollView bounces={false} style={styles.text}>
        {linesOf(description).map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: lines have no ID, and never change places
          <Text key={index} typography="body/s">
            {/* Browsers give an empty line no height. */}
            {line || '\u00A0'}
          </Text>
        ))}
      </ScrollView>
      {ctaButton && (
        <Button {...injectViewId('notification-bottom-sheet-cta')} type="primary" onPress={pressCta}>
          <Button.Text>{ctaButton.label}</Button.Text>
        </Button>
      )}
    </CentreSheet>
  )
}

const styles = StyleSheet.create({ title: { textAlign: 'center' }, text: { flex: 1, marginVertical: 12 } })
