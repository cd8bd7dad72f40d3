import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Text } from '../../kit/text/Text'
import { Colors } from '../../kit/theme'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

const DISPLAY_TIME = 3000
const tooltipColor = 'rgba(44, 44, 44, 0.8)'

/** One-time tooltip about zooming the plans. Shown again next time if the agent leaves within three seconds. */
export const GalleryTooltip = observer(() => {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()
  const isShown = !appState.hasfloorplanGalleryTooltipShown
  useEffect(() => {
    if (!isShown) return
    const timer = setTimeout(() => change(appState, { hasfloorplanGalleryTooltipShown: true }), DISPLAY_TIME)
    return () => clearTimeout(timer)
  }, [isShown, appState])

  if (!isShown) return null
  return (
    <View testID="floorplan-tooltip" style={styles.place}>
      <View style={styles.box}>
        <Text type={Text.types.Caption} numberOfLines={1} style={styles.caption}>
          {formatMessage({ id: 'floorplan.gallery-tooltip' })}
        </Text>
      </View>
      <IconDorvelle name={IconDorvelle.icons.TriangleDown} color={tooltipColor} style={styles.triangle} />
    </View>
  )
})

const styles = StyleSheet.create({
  place: { position: 'absolute', top: '38%', alignSelf: 'center', alignItems: 'center', pointerEvents: 'none' },
  box: {
    width: 160,
    height: 30,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tooltipColor
  },
  caption: { color: Colors.white },
  triangle: { fontSize: 16, lineHeight: 16, marginTop: -4 }
})
