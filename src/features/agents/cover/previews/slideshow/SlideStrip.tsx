import { hasMouse } from '@platform/device/hasMouse'
import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { PlusAddSmallFill } from '@vimble/icons/PlusAddSmallFill'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { Icon, Surface } from '@vimble/packages/agent-profile'
import { useAtom, useAtomValue } from 'jotai'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../../../texts/useAgentsTranslation'
import { MAX_SLIDESHOW_PHOTOS } from '../../media/bgMediaConfig'
import { getItemDisplayUrl, type SlideshowItem } from '../../media/slideshowItems'
import { selectedImageIndexAtom, visibleItemsAtom } from '../../preview-state/slideshowPreviewAtoms'

interface SlideStripProps {
  isRefused: (slide: SlideshowItem) => boolean
  onAdd: () => void
}

/** Thumbnails for selecting a slide, and a button to add more. */
export function SlideStrip({ isRefused, onAdd }: SlideStripProps) {
  const t = useAgentsTranslation()
  const slides = useAtomValue(visibleItemsAtom)
  const [selected, select] = useAtom(selectedImageIndexAtom)
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={hasMouse()}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      <View role="radiogroup" aria-label={t('cover_slideshow')} style={styles.slides}>
        {slides.map((slide, index) => (
          <Surface.Pressable
            key={slide.id}
            role="radio"
            aria-checked={index === selected}
            aria-label={t(isRefused(slide) ? 'slide_name_refused' : 'slide_name', {
              number: index + 1,
              count: slides.length
            })}
            testID={`slide-${index}`}
            style={styles.slide}
            onPress={() => select(index)}
          >
            <View style={[styles.frame, index === selected && styles.selected]}>
              <VimbleImage
                src={getItemDisplayUrl(slide)}
                alt=""
                aspectRatio="unset"
                objectFit="cover"
                style={styles.picture}
              />
              {isRefused(slide) && (
                <View style={[StyleSheet.absoluteFill, styles.refused]}>
                  <Icon icon={ErrorWarningAlertFill} width={24} height={24} color="fill/error/primary" />
                </View>
              )}
            </View>
          </Surface.Pressable>
        ))}
      </View>
      {slides.length < MAX_SLIDESHOW_PHOTOS && (
        <Surface.Pressable
          role="button"
          aria-label={t('slide_add')}
          testID="add-slides"
          backgroundColor="fill/active/tertiary"
          style={styles.add}
          onPress={onAdd}
        >
          <Icon icon={PlusAddSmallFill} width={32} height={32} color="icon/active/tertiary" />
        </Surface.Pressable>
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // Use the whole width of the screen, so that five slides fit.
  strip: { flexGrow: 0, flexShrink: 0, height: 80, marginHorizontal: -16 },
  row: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 14 },
  slides: { flexDirection: 'row' },
  slide: { marginHorizontal: 2, backgroundColor: 'transparent' },
  // Reserve space for the border of the selected slide.
  frame: { borderWidth: 2, borderColor: 'transparent', borderRadius: 10 },
  selected: { borderColor: '#007AFF' },
  picture: { width: 60, height: 60, borderRadius: 8 },
  refused: { alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  add: { width: 60, height: 60, marginHorizontal: 4, alignItems: 'center', justifyContent: 'center', borderRadius: 8 }
})
