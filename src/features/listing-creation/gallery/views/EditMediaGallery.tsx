import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useVimble } from '@vimble/packages/listing-creation'
import { BottomShelf } from '@vimble/packages/listing-creation/BottomShelf'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { useEffect } from 'react'
import { StatusBar, StyleSheet } from 'react-native'
import type { EditMediaGalleryProps } from './types'
import { MediaPager } from './viewer/MediaPager'
import { MediaThumbs } from './viewer/MediaThumbs'
import { ViewerActions } from './viewer/ViewerActions'

/** Full-screen viewer for a section's media, with actions for each item. */
export function EditMediaGallery(props: EditMediaGalleryProps) {
  const { shouldShow, onClose, heading, mediaItems, callToActions, confirmCTA, id, children } = props
  const backgroundColor = useVimble().color('fill/static/secondary')
  const isEmpty = mediaItems.length === 0
  const close = useEffectEvent(onClose)
  // biome-ignore lint/correctness/useExhaustiveDependencies: also closes if it is opened without media
  useEffect(() => {
    if (isEmpty) close()
  }, [isEmpty, shouldShow])
  if (isEmpty) return null

  return (
    <VimbleCustomModal visible={shouldShow} dataAutomationId={id} style={{ backgroundColor }}>
      {shouldShow && <StatusBar barStyle="light-content" />}
      <VimbleCustomModal.Header
        title={heading}
        textColor="text/active/tertiary"
        onClose={onClose}
        dataAutomationId={`${id}-header`}
      />
      <VimbleCustomModal.Body dataAutomationId={id} style={styles.body}>
        <MediaPager {...props} />
        <ViewerActions mediaItemId={mediaItems[props.selectedMediaIndex]?.id} actions={callToActions} id={id} />
        <MediaThumbs {...props} />
      </VimbleCustomModal.Body>
      <BottomShelf
        id={`${id}done-button`}
        primaryLabel={confirmCTA.text}
        onPressPrimary={confirmCTA.onClick}
        style={[styles.footer, { backgroundColor }]}
      />
      {children}
    </VimbleCustomModal>
  )
}

const styles = StyleSheet.create({ body: { justifyContent: 'space-between' }, footer: { borderTopWidth: 0 } })
