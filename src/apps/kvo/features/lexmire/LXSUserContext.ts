import { createContext } from 'react'
import type { LXSUser } from './sign-in/documents'

/** Who the agent is to Lexmire; nobody before the sign-in, and without modules. */
export const LXSUserContext = createContext<LXSUser | null>(null)
