import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentType } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '../../../kit/text/Text'
import { Colors } from '../../../kit/theme'
import { CardButton } from '../card/CardButton'
import { Shine } from './Shine'

interface AnimatedButtonProps {
  title: string
  onPress: () => void
  /** Icon before the title. */
  IconComponent?: ComponentType<{ width?: number; height?: number; fill?: string }>
  showAnimation?: boolean
  style?: StyleProp<ViewStyle>
}

/** Brightly coloured button for listing cards, which an animation can highlight. */
export const AnimatedButton = ({
  title,
  onPress,
  IconComponent,
  showAnimation = false,
  style
}: AnimatedButtonProps) => (
  <View style={style}>
    <CardButton id="ai-video-gen-button" onPress={onPress}>
      <View style={styles.background}>
        <LinearGradient
          colors={[Colors.orange, Colors.atomicTangerine]}
          start={start}
          end={end}
          locations={[0.07, 1]}
          style={StyleSheet.absoluteFill}
        />
        {showAnimation && <Shine />}
      </View>
      {IconComponent && (
        // Without this view, browsers render the icon below the background.
        <View>
          <IconComponent width={16} height={16} fill={Colors.black} />
        </View>
      )}
      <Text type={Text.types.Button2} numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </CardButton>
  </View>
)

// Gradient at an angle of 140 degrees.
const start = { x: 0.18, y: 0.12 }
const end = { x: 0.82, y: 0.88 }

const styles = StyleSheet.create({
  background: { position: 'absolute', top: -1, right: -1, bottom: -1, left: -1, borderRadius: 16, overflow: 'hidden' },
  title: { color: Colors.black }
})
