import { useNavigation, useRoute } from '@react-navigation/native'
import { Carousel, useCarousel } from '@vimble/packages/kelvaro/Carousel'
import { useState } from 'react'
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { FLOOR_PLAN_GALLERY } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Touchable } from '../../kit/press/Touchable'
import { Text } from '../../kit/text/Text'
import { Colors } from '../../kit/theme'
import type { FloorPlan } from './FloorPlan'
import { GalleryItem } from './GalleryItem'
import { GalleryTooltip } from './GalleryTooltip'

const HIT_SLOP = 40

/** Full-screen carousel of floor plans. */
export function FloorPlanGalleryScreen() {
  const { floorPlans, index = 0 } = useRoute<ScreenRoute<typeof FLOOR_PLAN_GALLERY>>().params
  const { width } = useWindowDimensions()
  const [isZoomed, setZoomed] = useState(false)
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" backgroundColor={Colors.mineShaft} />
      <Carousel
        data={floorPlans}
        width={width}
        initialScrollIndex={index}
        swipeable={!isZoomed}
        renderItem={({ item }) => <GalleryItem id={`floorplan-${item.id}`} data={item} onZoom={setZoomed} />}
      >
        <GalleryTooltip />
        <Bars floorPlans={floorPlans} />
      </Carousel>
    </View>
  )
}

/** Buttons and texts above the plans. */
function Bars({ floorPlans }: { floorPlans: FloorPlan[] }) {
  const { currentIndex, totalCount, goToNext, goToPrev } = useCarousel()
  const navigation = useNavigation()
  const { formatMessage } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const { description, features = [] } = floorPlans[currentIndex] ?? {}
  const { Close, BackAndroid, ChevronRight } = IconDorvelle.icons
  return (
    <>
      <View style={[styles.header, { paddingTop: top + 8 }]}>
        <Touchable
          id="floorplan-close"
          accessibilityLabel={formatMessage({ id: 'common.close' })}
          hitSlop={HIT_SLOP}
          style={styles.close}
          onPress={navigation.goBack}
        >
          <IconDorvelle name={Close} color={Colors.white} />
        </Touchable>
        <Text role="heading" style={styles.white}>
          {formatMessage({ id: 'floorplan.title' }, { page: currentIndex + 1, count: totalCount })}
        </Text>
      </View>
      {currentIndex > 0 && (
        <Touchable
          id="floorplan-previous"
          accessibilityLabel={formatMessage({ id: 'floorplan.previous' })}
          hitSlop={HIT_SLOP}
          style={[styles.turn, { left: 8 }]}
          onPress={goToPrev}
        >
          <IconDorvelle name={BackAndroid} color={Colors.white} />
        </Touchable>
      )}
      {currentIndex < totalCount - 1 && (
        <Touchable
          id="floorplan-next"
          accessibilityLabel={formatMessage({ id: 'floorplan.next' })}
          hitSlop={HIT_SLOP}
          style={[styles.turn, { right: 8 }]}
          onPress={goToNext}
        >
          <IconDorvelle name={ChevronRight} color={Colors.white} />
        </Touchable>
      )}
      <View style={[styles.footer, { paddingBottom: bottom + 12 }]}>
        {description && <Text style={styles.white}>{description}</Text>}
        <View style={styles.features}>
          {features.map(({ icon, text }, place) => (
            <View key={icon} style={styles.features}>
              {place > 0 && <View style={styles.separator} />}
              <IconDorvelle name={icon} color={Colors.white} style={styles.icon} />
              <Text type={Text.types.Caption} style={styles.white}>
                {text}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </>
  )
}

const bar = 'rgba(44, 44, 44, 0.9)'
const button = { width: 36, height: 36, borderRadius: 8, alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.mineShaft },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingBottom: 8,
    backgroundColor: bar
  },
  close: button,
  turn: { ...button, position: 'absolute', top: '47%', backgroundColor: bar },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 72,
    justifyContent: 'center',
    rowGap: 8,
    paddingHorizontal: 16,
    paddingTop: 12,
    backgroundColor: bar
  },
  features: { flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  separator: { width: 1, height: 12, marginHorizontal: 6, backgroundColor: Colors.gray },
  icon: { fontSize: 16 },
  white: { color: Colors.white }
})
