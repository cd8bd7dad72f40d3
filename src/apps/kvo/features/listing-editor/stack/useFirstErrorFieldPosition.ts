import type { RefObject } from 'react'
import type { ScrollView } from 'react-native'
import { useStore } from '../../../stores/StoreProvider'
import type { Screen } from '../model/Screen'
import { findFieldById } from './findFields'

interface Position {
  x: number
  y: number
  width: number
  height: number
}

/** Finds the position of the field with the first error in a step's scroll view. */
export function useFirstErrorFieldPosition(screen: Screen, scrollView: RefObject<ScrollView | null>) {
  const { editListing } = useStore()

  const getPosition = (): Promise<Position> =>
    new Promise((resolve, reject) => {
      const step = editListing.getScreen(screen)
      const [name] = [...step.errors].find(([, { message }]) => message) ?? []
      const field = findFieldById(step.fields, name)?.ref.current
      if (!field?.measureLayout || !scrollView.current) {
        return reject(new Error('No field or field.ref.current?.measureInWindow were found'))
      }
      // Measure from the scroll view's content, so that the position doesn't depend on scrolling.
      const node = (scrollView.current as unknown as { getInnerViewRef(): unknown }).getInnerViewRef()
      const fail = () => reject(new Error('No scroll node where found for measuring layout'))
      if (!node) return fail()
      const { measureLayout } = field
      measureLayout(node, (x, y, width, height) => resolve({ x, y: y - 10, width, height }), fail)
    })
  return { getPosition }
}
