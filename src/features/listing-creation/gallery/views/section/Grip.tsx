import { DragHandle } from '@vimble/drag/DragHandle'
import { Surface } from '@vimble/packages/listing-creation'
import { StyleSheet, View } from 'react-native'

const dots = [0, 1, 2, 3, 4, 5]

/** The handle for dragging a tile. */
export const Grip = () => (
  <DragHandle>
    <Surface backgroundColor="fill/neutral/secondary" borderRadius="full" style={styles.grip}>
      <View style={styles.dots}>
        {dots.map(dot => (
          <Surface key={dot} backgroundColor="icon/active/primary" style={styles.dot} />
        ))}
      </View>
    </Surface>
  </DragHandle>
)

const styles = StyleSheet.create({
  grip: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  dots: { width: 11, flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  dot: { width: 4, height: 4, borderRadius: 2 }
})
