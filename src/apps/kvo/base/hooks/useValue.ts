import { useState } from 'react'

/** Returns the value of the first render for the component's whole life. */
export const useValue = <T>(value: T): T => useState(() => value)[0]
