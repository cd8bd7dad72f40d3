/*
 * Puts the hook under the global name that React looks up while it loads, so this has to run
 * before React does.
 */
import { hook } from './commits'

Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook })
