import { useState } from 'react'
import { FetchInterval, Interval } from '../../base/constants/environments'
import { RadioButtonGroup } from '../../kit/choice/RadioButtonGroup'
import { Input } from '../../kit/input/Input'
import { Text } from '../../kit/text/Text'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

const options = [
  { code: Interval.Production, description: 'Default (12h)' },
  { code: Interval.Custom, description: 'Custom' }
]

/** Sets how long the app uses its stored remote config before it fetches a new one. */
export function RemoteConfigOption() {
  const { appState } = useStore()
  const [option, setOption] = useState<Interval>(appState.remoteConfigOption)
  const [text, setText] = useState(String(appState.remoteConfigFetchInterval))
  const choose = (chosen: string) => {
    const remoteConfigOption = chosen as Interval
    setOption(remoteConfigOption)
    change(appState, { remoteConfigOption })
    if (remoteConfigOption === Interval.Production) {
      change(appState, { remoteConfigFetchInterval: FetchInterval.Production })
      setText(String(FetchInterval.Production))
    }
  }
  const type = (typed: string) => {
    setText(typed)
    const remoteConfigFetchInterval = Number(typed)
    if (Number.isFinite(remoteConfigFetchInterval)) change(appState, { remoteConfigFetchInterval })
  }
  return (
    <>
      <Text>Remote Config Fetch Interval</Text>
      <RadioButtonGroup
        id="debug-mode-screen-interval"
        accessibilityLabel="Remote Config Fetch Interval"
        options={options}
        value={option}
        onValueChange={choose}
      />
      {option === Interval.Custom && (
        <Input
          id="debug-mode-screen-interval-value"
          label="Enter custom value (milisecond):"
          value={text}
          inputMode="numeric"
          onChangeText={type}
        />
      )}
    </>
  )
}
