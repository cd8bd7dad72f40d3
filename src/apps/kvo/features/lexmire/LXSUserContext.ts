import { createContext } from 'react'
import type { LXSUser } from './sign-in/documents'

/** The agent's Lexmire user. Null before the sign-in, and for agents without modules. */
export const LXSUserContext = createContext<LXSUser | null>(null)
