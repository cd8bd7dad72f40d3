import { examples } from '@vimble/catalogue/Examples'
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { PointerIndicator } from './PointerIndicator'
import { Tooltip } from './Tooltip'

const text = 'See how your listing does, and what to do about it. ดูผลของประกาศได้ที่นี่'

type TooltipOptions = Omit<ComponentProps<typeof Tooltip>, 'children' | 'text' | 'completed'>

function Hint({ name, ...options }: TooltipOptions & { name: string }) {
  const [isDue, setDue] = useState(false)
  return (
    <Tooltip
      closeOnClickOutside={false}
      withoutActionButton
      {...options}
      text={text}
      completed={!isDue}
      onDissmiss={() => setDue(false)}
    >
      <Button title={{ name }} onPress={() => setDue(true)} />
    </Tooltip>
  )
}

const tour = ['How often it was seen', 'ราคาเมื่อเทียบกับตลาดในพื้นที่ใกล้เคียง', 'What to improve']

function Tour() {
  const [step, setStep] = useState(0)
  return (
    <View style={styles.tour}>
      <Button title={{ name: 'Start the tour' }} onPress={() => setStep(1)} />
      {tour.map((name, index) => (
        <Tooltip
          key={name}
          steps={{ currentStep: index + 1, totalSteps: tour.length }}
          text={name}
          actionText={index + 1 < tour.length ? 'Next' : 'Done'}
          closeOnClickOutside={false}
          completed={step !== index + 1}
          onPressAction={() => setStep((step + 1) % (tour.length + 1))}
          onDissmiss={() => setStep(0)}
        >
          <View style={styles.card} />
        </Tooltip>
      ))}
    </View>
  )
}

export default examples('Kit: tooltip', { kelvaro: { Tooltip } }, () => ({
  'Beside each edge of the window': (
    <View style={styles.window}>
      <Sample>
        <View style={styles.row}>
          <Hint name="Top left" arrowDirection="down" />
          <Hint name="Top right" />
        </View>
      </Sample>
      <Sample>
        <View style={styles.row}>
          <Hint name="Left" arrowDirection="up" />
          <Hint name="Right" closeOnClickOutside />
        </View>
      </Sample>
      <Sample>
        <View style={styles.row}>
          <Hint name="Bottom left" arrowDirection="up" />
          <Hint name="Bottom right" />
        </View>
      </Sample>
    </View>
  ),
  'A tour': (
    <Sample locale="th">
      <Tour />
    </Sample>
  ),
  Pointers: (
    <Sample>
      <View style={styles.row}>
        {(['up', 'right', 'down', 'left'] as const).map(direction => (
          <PointerIndicator key={direction} direction={direction} />
        ))}
        <PointerIndicator fillColor="#0FB9BF" />
      </View>
    </Sample>
  )
}))

const styles = StyleSheet.create({
  window: { height: 640, justifyContent: 'space-between' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tour: { gap: 16 },
  card: { height: 64, borderRadius: 8, borderWidth: 1, borderColor: '#848484' }
})
