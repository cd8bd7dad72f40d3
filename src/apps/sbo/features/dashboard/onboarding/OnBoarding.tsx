import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { webProps } from '@vimble/foundation/webProps'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '../../../kit/button/Button'
import { Image } from '../../../kit/images/Image'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { ScrollIndicator } from './ScrollIndicator'
import { SLIDE_INFO } from './SLIDE_INFO'
import { usePageWidth } from './usePageWidth'

/** Slides that introduce the new credit prices. */
export function OnBoarding({ onClose }: { onClose: () => void }) {
  const pageWidth = usePageWidth()
  const [slides] = useState(SLIDE_INFO)
  const [page, setPage] = useState(0)
  const [scrollX] = useState(() => new Animated.Value(0))
  const list = useRef<ScrollView>(null)

  const goTo = (next: number) => {
    if (next === slides.length) onClose()
    else list.current?.scrollTo({ x: next * pageWidth })
  }
  const handleScroll = Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
    useNativeDriver: false,
    listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) =>
      setPage(Math.round(nativeEvent.contentOffset.x / pageWidth))
  })
  return (
    <ModalWindow
      visible
      animationType="fade"
      onRequestClose={onClose}
      {...webProps({ 'aria-label': slides[page]?.title })}
    >
      <View style={styles.window}>
        <View style={styles.backdrop} />
        <View style={[styles.card, { width: pageWidth }]}>
          <Button iconStart="close" aria-label={a11yLabel('close')} onPress={onClose} style={styles.close} />
          <ScrollView
            ref={list}
            horizontal
            pagingEnabled
            bounces={false}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={handleScroll}
          >
            {slides.map(({ id, image, title, description, actionTitle, backTitle }, index) => (
              <View
                key={id}
                aria-hidden={index !== page}
                {...webProps({ inert: index !== page })}
                style={[styles.slide, { width: pageWidth }]}
              >
                <Image source={image} contentFit="contain" style={styles.picture} />
                <Text role="heading" style={styles.title}>
                  {title}
                </Text>
                <Text style={styles.description}>{description}</Text>
                <View style={styles.buttons}>
                  {backTitle ? (
                    <Button.Outlined title={backTitle} onPress={() => goTo(index - 1)} style={styles.button} />
                  ) : null}
                  <Button.Contained title={actionTitle} onPress={() => goTo(index + 1)} style={styles.button} />
                </View>
              </View>
            ))}
          </ScrollView>
          <ScrollIndicator scrollX={scrollX} listData={slides} />
        </View>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.dimBackground, opacity: 0.8 },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white },
  close: { alignSelf: 'flex-end', width: 48, height: 48 },
  slide: { paddingHorizontal: 16, paddingBottom: 16 },
  picture: { width: '100%', aspectRatio: 4 / 3 },
  title: { ...Fonts.weight500_18, lineHeight: 24, marginTop: 16, textAlign: 'center', color: Colors.text },
  description: { ...Fonts.weight300_16, lineHeight: 24, marginTop: 8, textAlign: 'center', color: Colors.text },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 'auto', paddingTop: 24 },
  button: { flex: 1 }
})
