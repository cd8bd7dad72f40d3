import { injectViewId } from '@platform/react/injectViewId'
import { type ComponentType, useState } from 'react'
import { Animated, Dimensions, Platform, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useValue } from '../../base/hooks/useValue'
import { Touchable } from '../../kit/press/Touchable'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'

interface CustomTabsProps {
  /** Content of the first tab: a preview of the ad on computer screens. */
  Component1: ComponentType
  /** Content of the second tab: a preview of the ad on phone screens. */
  Component2: ComponentType
  id: string
  title: string
  /** Whether the product is already running. If so, the previews are hidden. */
  isActive?: boolean
}

const names = ['desktop', 'mobile'] as const

/** Previews of an ad product on the marketplace, on computers and phones. */
export function CustomTabs({ Component1, Component2, id, title, isActive = false }: CustomTabsProps) {
  const { customTabs: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const [width] = useState(() => Dimensions.get('window').width)
  const [selected, setSelected] = useState(0)
  const offset = useValue(new Animated.Value(0))
  if (isActive) return null

  const select = (index: number) => {
    setSelected(index)
    Animated.timing(offset, {
      toValue: -index * width,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web'
    }).start()
  }
  return (
    <View {...injectViewId(id)} style={styles.container}>
      <Text role="heading" type={Text.types.SubHeading} style={styles.title}>
        {title}
      </Text>
      <View role="tablist" style={styles.bar}>
        {names.map((name, index) => (
          <Touchable
            key={name}
            id={`${id}-${name}-tab`}
            role="tab"
            aria-selected={index === selected}
            style={[styles.tab, index === selected && styles.selected]}
            onPress={() => select(index)}
          >
            <Text type={Text.types.BodyBold2} style={index === selected ? styles.selectedCaption : styles.caption}>
              {formatMessage({ id: name })}
            </Text>
          </Touchable>
        ))}
      </View>
      <Animated.View style={[styles.strip, { width: width * 2, transform: [{ translateX: offset }] }]}>
        {[Component1, Component2].map((Preview, index) => (
          <View key={names[index]} style={[styles.half, { width }]}>
            {index === selected && <Preview />}
          </View>
        ))}
      </Animated.View>
    </View>
  )
}
