import { Surface, useVimble } from '@vimble/packages/listing-creation'
import { useAtom, useAtomValue } from 'jotai'
import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { Screen } from '../Screen'
import { currentScreenAtom, headerUIAtom, lastValidProgressWidthAtom } from './headerAtoms'

/** Returns the agent's progress from 0 to 1, or undefined for a screen that isn't a step. */
export function progressOf(screens: readonly string[], current: string): number | undefined {
  const index = screens.indexOf(current)
  if (index < 0) return undefined
  // From the gallery on, count the current step, too, so that the last one fills the bar.
  const isLate = index >= screens.indexOf(Screen.Gallery)
  return (isLate ? index + 1 : index) / screens.length
}

export function ProgressBar() {
  const vimble = useVimble()
  const current = useAtomValue(currentScreenAtom)
  const progress = progressOf(useAtomProperty(headerUIAtom, 'screens'), current)
  const [last, setLast] = useAtom(lastValidProgressWidthAtom)
  const target = progress ?? last
  const [filled] = useState(() => new Animated.Value(target))

  useEffect(() => {
    if (progress !== undefined) setLast(progress)
  }, [progress, setLast])

  useEffect(() => {
    const animation = Animated.timing(filled, { toValue: target, duration: 500, useNativeDriver: false })
    animation.start()
    return () => animation.stop()
  }, [filled, target])

  return (
    <Surface backgroundColor="fill/inactive/primary" style={{ height: vimble.spacing('x1') }}>
      <Animated.View
        style={[
          styles.filled,
          { backgroundColor: vimble.color('fill/success/primary'), transform: [{ scaleX: filled }] }
        ]}
      />
    </Surface>
  )
}

const styles = StyleSheet.create({ filled: { flex: 1, transformOrigin: 'left' } })
