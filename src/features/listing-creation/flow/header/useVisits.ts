import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useLayoutEffect } from 'react'
import { useAtomProperty } from '../../fields/useAtomProperty'
import { listingCreationIdAtom } from '../routeAtoms'
import { currentScreenAtom, getSetVisitedScreenAtom, headerUIAtom, triggerInitialValidationAtom } from './headerAtoms'

/** Updates the header and the progress panel when the stack of steps changes. */
export function useVisits(routes: readonly { name: string }[]): void {
  const draftId = useAtomValue(listingCreationIdAtom)
  const isSaveEnabled = useAtomProperty(headerUIAtom, 'isSaveEnabled')
  const statusCode = useAtomProperty(headerUIAtom, 'statusCode')
  const setCurrent = useSetAtom(currentScreenAtom)
  const visit = useSetAtom(getSetVisitedScreenAtom)
  const validate = useSetAtom(triggerInitialValidationAtom)

  useLayoutEffect(() => {
    setCurrent(routes.at(-1)?.name ?? '')
    const names = routes.map(({ name }) => name)
    visit(names, isSaveEnabled, statusCode)
  }, [routes, isSaveEnabled, statusCode, setCurrent, visit])

  useEffect(() => {
    if (!draftId || !isSaveEnabled || routes.length === 0) return
    // Let the screen render first.
    const timer = setTimeout(validate)
    return () => clearTimeout(timer)
  }, [routes, draftId, isSaveEnabled, validate])
}
