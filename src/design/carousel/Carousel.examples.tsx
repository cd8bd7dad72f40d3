import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as agentProfile from '../packages/agent-profile/Carousel'
import { Surface, Text } from '../packages/core'

const colors = ['#2F6690', '#3A7D44', '#B5651D', '#6B4E71', '#A23B3B']
const pages = (count: number) => Array.from({ length: count }, (_, page) => `Page ${page + 1}`)

export default examples('Carousel', { agentProfile }, ({ Carousel, ArrowButtonType }) => {
  const Slides = ({ count = 4, ...rest }: { count?: number } & Partial<ComponentProps<typeof Carousel>>) => {
    const [width, setWidth] = useState(0)
    const [opened, setOpened] = useState('')
    return (
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <Carousel
          swipeable
          data={pages(count)}
          width={width}
          renderItem={({ item }) => (
            <Surface.Pressable
              onPress={() => setOpened(item as string)}
              style={[styles.page, { backgroundColor: colors[Number((item as string).slice(5)) % colors.length] }]}
            >
              <Text typography="label/l" color="text/static/primary">
                {item as string}
              </Text>
            </Surface.Pressable>
          )}
          {...rest}
        />
        {opened ? <Text typography="caption/xs">Opened {opened}</Text> : null}
      </View>
    )
  }
  return {
    'Plays by itself': () => (
      <Slides autoplay loop>
        <Carousel.DotPagination isDark style={styles.dots} />
      </Slides>
    ),
    'Many pages, from the fifth': () => (
      <Slides count={10} initialScrollIndex={4}>
        <Carousel.DotPagination withBlur style={styles.dots} />
      </Slides>
    ),
    'With buttons': () => (
      <Slides>
        <View style={styles.arrows}>
          {Object.values(ArrowButtonType).map(type => (
            <View key={type} style={styles.pair}>
              <Carousel.ArrowButton direction="left" type={type} />
              <Carousel.ArrowButton direction="right" type={type} />
              <Carousel.ArrowButton isDark direction="right" type={type} />
            </View>
          ))}
        </View>
        <Carousel.ButtonPagination
          formatPageCounter={({ currentPage, totalCount }) => `${currentPage} of ${totalCount}`}
        />
      </Slides>
    )
  }
})

const styles = StyleSheet.create({
  page: { height: 150, alignItems: 'center', justifyContent: 'center' },
  dots: { position: 'absolute', bottom: 16, alignSelf: 'center', paddingHorizontal: 8 },
  arrows: { position: 'absolute', top: 8, left: 8, gap: 4 },
  pair: { flexDirection: 'row', gap: 8 }
})
