import { webProps } from '@vimble/foundation/webProps'
import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Text } from '../text/Text'

interface CountdownTickerProps {
  /** Time to count down, in seconds. */
  until: number
  textStyle?: StyleProp<TextStyle>
}

const digits = (value: number) => String(value).padStart(2, '0')

/** Shows the remaining time, down to 0. */
export function CountdownTicker({ until, textStyle }: CountdownTickerProps) {
  const { formatMessage } = useLocalize()
  const [left, setLeft] = useState(until)
  const [previousUntil, setPreviousUntil] = useState(until)
  // Use `Object.is`, because `until` is NaN for an invalid date, and NaN isn't equal to itself.
  if (!Object.is(previousUntil, until)) {
    setPreviousUntil(until)
    setLeft(until)
  }

  useEffect(() => {
    if (!(until > 0)) return
    // Use the clock, because timers stop while the phone sleeps.
    const end = Date.now() + until * 1000
    const timer = setInterval(() => {
      const remaining = Math.max(Math.round((end - Date.now()) / 1000), 0)
      setLeft(remaining)
      if (remaining === 0) clearInterval(timer)
    }, 1000)
    return () => clearInterval(timer)
  }, [until])

  const seconds = Math.max(Math.floor(left) || 0, 0)
  return (
    <View style={styles.container}>
      <Text style={[styles.text, textStyle]}>
        {formatMessage(
          { id: 'countdown.ticker' },
          {
            hours: digits(Math.floor(seconds / 3600)),
            minutes: `:${digits(Math.floor((seconds % 3600) / 60))}`,
            seconds: `:${digits(seconds % 60)}`
          }
        )}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  text: {
    fontFamily: 'Roboto',
    fontSize: 12,
    fontWeight: '500',
    lineHeight: 14,
    textAlign: 'center',
    ...webProps({ fontFamily: 'Roboto, sans-serif' })
  }
})
