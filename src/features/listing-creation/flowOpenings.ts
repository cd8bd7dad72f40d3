import { Subject } from 'rxjs'

/** An agent opens the flow, for a new listing or for one of theirs. */
export const flowOpenings = new Subject<void>()
