import { useEffectEvent } from '@platform/react/useEffectEvent'
import { comparer, reaction } from 'mobx'
import { useEffect } from 'react'

/** Runs an effect with a value from the stores, now and whenever the value changes, without a render. */
export function useReaction<T>(expression: () => T, effect: (value: T) => void) {
  const read = useEffectEvent(expression)
  const act = useEffectEvent(effect)
  useEffect(
    () =>
      reaction(
        () => read(),
        value => act(value),
        { fireImmediately: true, equals: comparer.structural }
      ),
    []
  )
}
