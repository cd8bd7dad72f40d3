import { ExpandArrowEnlargeOutline } from '@vimble/icons/ExpandArrowEnlargeOutline'
import { MinimizeArrowShrinkOutline } from '@vimble/icons/MinimizeArrowShrinkOutline'
import { Surface, Text } from '@vimble/packages/listing-creation'
import { BottomShelf } from '@vimble/packages/listing-creation/BottomShelf'
import { RoundButton } from '@vimble/packages/listing-creation/Button'
import { Checkbox } from '@vimble/packages/listing-creation/Checkbox'
import { Image } from '@vimble/packages/listing-creation/Image'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { GalleryMediaItem } from './types'

interface EditProjectMediaGalleryProps {
  shouldShow: boolean
  onClose: () => void
  /** All floor plans of the project. */
  mediaItems: readonly GalleryMediaItem[]
  pickedProjectMediaItems: readonly GalleryMediaItem[]
  onConfirm: (picked: GalleryMediaItem[]) => void
  texts: { heading: string; confirm: string; cancel: string; expand: string; shrink: string }
  id: string
}

const idsOf = (media: readonly GalleryMediaItem[]) => media.map(({ id }) => id)

/** Lets the agent select the project's floor plans for the listing. */
export function EditProjectMediaGallery(props: EditProjectMediaGalleryProps) {
  const { shouldShow, onClose, mediaItems, onConfirm, texts, id } = props
  const [wasShown, setWasShown] = useState(false)
  const [picked, setPicked] = useState<readonly number[]>([])
  const [expandedId, setExpandedId] = useState<number>()
  if (shouldShow !== wasShown) {
    setWasShown(shouldShow)
    if (shouldShow) {
      setPicked(idsOf(props.pickedProjectMediaItems))
      setExpandedId(undefined)
    }
  }
  const expanded = mediaItems.find(medium => medium.id === expandedId)
  const toggle = (mediaId: number) =>
    setPicked(picked.includes(mediaId) ? picked.filter(other => other !== mediaId) : [...picked, mediaId])

  const checkbox = (medium: GalleryMediaItem) => (
    <Checkbox
      checked={picked.includes(medium.id)}
      onCheckedChange={() => toggle(medium.id)}
      aria-label={medium.caption ? undefined : String(medium.id)}
      style={styles.checkbox}
      testID={`test-${id}-pick-${medium.id}`}
    >
      <Checkbox.Label numberOfLines={1}>{medium.caption ?? ''}</Checkbox.Label>
    </Checkbox>
  )
  const card = ({ item: medium }: { item: GalleryMediaItem }) => (
    <Surface
      borderRadius="small"
      borderWidth={2}
      borderColor={picked.includes(medium.id) ? 'border/brand/blue' : 'border/active/primary'}
      testID={`test-${id}-card-${medium.id}`}
    >
      <Image source={medium.V550 ?? undefined} contentFit="contain" style={styles.plan} />
      <View style={styles.row}>{checkbox(medium)}</View>
      <RoundButton
        small
        type="secondary"
        aria-label={texts.expand}
        onPress={() => setExpandedId(medium.id)}
        style={styles.expand}
        testID={`test-${id}-expand-${medium.id}`}
      >
        <ExpandArrowEnlargeOutline />
      </RoundButton>
    </Surface>
  )
  return (
    <VimbleCustomModal visible={shouldShow} dataAutomationId={id}>
      <VimbleCustomModal.Header title={texts.heading} onClose={onClose} dataAutomationId={`${id}-header`} />
      <VimbleCustomModal.Body dataAutomationId={id}>
        {expanded ? (
          <>
            <Surface borderBottomWidth={1} borderTopWidth={1} style={styles.head}>
              <Text typography="label/m" numberOfLines={1} style={styles.title}>
                {expanded.caption}
              </Text>
              <RoundButton
                small
                type="secondary"
                aria-label={texts.shrink}
                onPress={() => setExpandedId(undefined)}
                testID={`test-${id}-shrink`}
              >
                <MinimizeArrowShrinkOutline />
              </RoundButton>
            </Surface>
            <Image source={expanded.V550 ?? undefined} contentFit="contain" style={styles.large} />
            <View style={styles.row}>{checkbox(expanded)}</View>
          </>
        ) : (
          <FlatList
            data={mediaItems}
            extraData={picked}
            keyExtractor={medium => String(medium.id)}
            renderItem={card}
            contentContainerStyle={styles.list}
          />
        )}
      </VimbleCustomModal.Body>
      <BottomShelf
        id={`${id}-footer`}
        primaryLabel={texts.confirm}
        onPressPrimary={() => onConfirm(mediaItems.filter(medium => picked.includes(medium.id)))}
        secondaryLabel={texts.cancel}
        onPressSecondary={onClose}
      />
    </VimbleCustomModal>
  )
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 16, paddingBottom: 100 },
  plan: { width: '100%', height: 250 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 50 },
  checkbox: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  expand: { position: 'absolute', top: 10, right: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, padding: 16 },
  title: { flexShrink: 1 },
  large: { width: '100%', height: 320 }
})
