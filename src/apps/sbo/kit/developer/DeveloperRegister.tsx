import { type PropsWithChildren, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Application } from '../../base/services/Application'
import { useDev } from '../../stores/developer/useDev'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

const TAPS = 7

/** In internal builds, seven taps on the children turn developer mode on. */
export const DeveloperRegister = ({ children }: PropsWithChildren) =>
  Application.isInternal ? <TapCounter>{children}</TapCounter> : children

function TapCounter({ children }: PropsWithChildren) {
  const { registered = false, register } = useDev()
  const [taps, setTaps] = useState(0)
  const left = TAPS - taps

  const press = () => {
    const isLast = taps + 1 === TAPS
    if (registered || isLast) register?.()
    if (!registered) setTaps(isLast ? 0 : taps + 1)
  }
  return (
    <Touchable onPress={press}>
      {children}
      {left < 5 ? (
        <Text style={styles.hint}>
          {`You are now ${left} ${left === 1 ? 'step' : 'steps'} away from begin a developer.`}
        </Text>
      ) : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({ hint: { ...Fonts.weight300_12, marginTop: 4, color: Colors.text02 } })
