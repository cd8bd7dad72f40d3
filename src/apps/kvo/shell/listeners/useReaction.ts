import { useEffectEvent } from '@platform/useEffectEvent'
import { comparer, reaction } from 'mobx'
import { useEffect } from 'react'

/** Does something with what the stores hold, now and whenever it changes, without drawing anything again. */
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
