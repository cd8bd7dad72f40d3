import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { CrossedSmallDeleteRemoveOutline } from '@vimble/icons/CrossedSmallDeleteRemoveOutline'
import { Surface, useVimble } from '@vimble/packages/agent-profile'
import { RoundButton } from '@vimble/packages/agent-profile/Button'
import { Carousel, useCarousel } from '@vimble/packages/agent-profile/Carousel'
import { useAtomValue } from 'jotai'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation, useScreenParams } from '../../navigation/useAgentsNavigation'
import { regionBaseUrlAtom } from '../../state/regionBaseUrlAtom'
import { MediaView } from './MediaView'

const barHeight = 88

/** Full-screen viewer for the cover. */
export function CoverMediaScreen() {
  const { spacing, color } = useVimble()
  const { width } = useWindowDimensions()
  const navigation = useAgentsNavigation()
  const { data, index = 0 } = useScreenParams(Screen.CoverMediaScreen) ?? {}
  if (!data) return null
  const isSlideshow = data.length > 1
  return (
    <Surface backgroundColor="fill/static/secondary" style={styles.screen}>
      <View style={[styles.bar, { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x6') }]}>
        <RoundButton
          small
          type="secondary"
          appearance="light"
          aria-label={a11yLabel('close')}
          testID="cover-media-close-button"
          onPress={() => navigation.goBack()}
        >
          <CrossedSmallDeleteRemoveOutline />
        </RoundButton>
      </View>
      <View style={styles.media}>
        <Carousel
          data={data}
          width={width}
          initialScrollIndex={index}
          swipeable={isSlideshow}
          style={styles.carousel}
          renderItem={({ item }) => <Page medias={data} media={item} width={width} />}
        >
          {isSlideshow && (
            <Carousel.DotPagination style={[styles.dots, { backgroundColor: color('fill/static/secondary') }]} />
          )}
        </Carousel>
      </View>
    </Surface>
  )
}

interface PageProps {
  medias: readonly CoverMedia[]
  media: CoverMedia
  width: number
}

function Page({ medias, media, width }: PageProps) {
  const { currentIndex } = useCarousel()
  const { height } = useWindowDimensions()
  const referer = useAtomValue(regionBaseUrlAtom)
  return (
    <MediaView
      media={media}
      referer={referer}
      imageWidth={width}
      maxHeight={height - 2 * barHeight}
      isInView={medias[currentIndex] === media}
    />
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { height: barHeight, alignItems: 'flex-start', justifyContent: 'center' },
  media: { flex: 1 },
  // Leave room for the dots below the pages.
  carousel: { flex: 1, justifyContent: 'center', paddingBottom: barHeight },
  dots: { position: 'absolute', bottom: 16, alignSelf: 'center' }
})
