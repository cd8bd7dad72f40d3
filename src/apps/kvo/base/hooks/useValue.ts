import { useState } from 'react'

/** Keeps what the first render gave it, for the component's life. */
export const useValue = <T>(value: T): T => useState(() => value)[0]
