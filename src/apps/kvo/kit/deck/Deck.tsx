import { injectViewId } from '@platform/react/injectViewId'
import { Carousel, useCarousel } from '@vimble/packages/kelvaro/Carousel'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { Button } from '../button/Button'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { PageDots } from './PageDots'

export interface DeckPage {
  id: string
  /** Image in front of the optional background, `bgOnboarding`. */
  foreground: number
  bgOnboarding?: number
  title: TextId
  description: TextId
  /** Label of the page's button. "Next" opens the next page, if there is one. Other buttons end the onboarding. */
  cta: TextId
  /** Label of the link to more information. */
  link?: TextId
}

interface DeckProps {
  id?: string
  pages: readonly DeckPage[]
  onEnd: () => void
  onLinkPress?: () => void
}

function Footer({ id, pages, onEnd }: Omit<DeckProps, 'onLinkPress'>) {
  const { currentIndex, goToNext } = useCarousel()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const cta = pages[currentIndex]?.cta ?? 'common.done'
  const isLast = currentIndex === pages.length - 1
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 24 }]}>
      <PageDots />
      <Button
        id={id && `${id}-cta`}
        type={isLast || cta === 'common.next' ? Button.types.Primary : Button.types.Bordered}
        size={Button.sizes.Large}
        title={{ name: formatMessage({ id: cta }) }}
        onPress={cta === 'common.next' && !isLast ? goToNext : onEnd}
      />
    </View>
  )
}

/** Full-screen onboarding with several pages. */
export function Deck({ id, pages, onEnd, onLinkPress }: DeckProps) {
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  const { width, height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const pictureHeight = Math.min(height * 0.45, 400)
  return (
    <View {...injectViewId(id)} style={[styles.deck, { paddingTop: top, backgroundColor: colors.surface }]}>
      <Carousel
        data={pages}
        width={width}
        swipeable
        renderItem={({ item: { foreground, bgOnboarding, title, description, link } }) => (
          <>
            <View style={{ height: pictureHeight }}>
              {bgOnboarding !== undefined && <Image source={bgOnboarding} style={StyleSheet.absoluteFill} />}
              <Image source={foreground} contentFit="contain" style={styles.picture} />
            </View>
            <View style={styles.words}>
              <Text role="heading" type={Text.types.H3} style={styles.centred}>
                {formatMessage({ id: title })}
              </Text>
              <Text style={styles.centred}>{formatMessage({ id: description })}</Text>
              {link && (
                <Touchable id={id && `${id}-link`} role="link" style={styles.link} onPress={onLinkPress}>
                  <Text type={Text.types.Button3} style={{ color: colors.link }}>
                    {formatMessage({ id: link })}
                  </Text>
                </Touchable>
              )}
            </View>
          </>
        )}
        style={styles.deck}
      >
        <Footer id={id} pages={pages} onEnd={onEnd} />
      </Carousel>
    </View>
  )
}

const styles = StyleSheet.create({
  deck: { flex: 1 },
  picture: { flex: 1, margin: 24 },
  words: { rowGap: 12, paddingHorizontal: 24 },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
  centred: { textAlign: 'center' },
  footer: { marginTop: 'auto', paddingTop: 16, paddingHorizontal: 24, rowGap: 24 }
})
