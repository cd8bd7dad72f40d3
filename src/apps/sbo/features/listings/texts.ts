import { actionTexts } from './actions/actionTexts'
import { cardTexts } from './card/cardTexts'
import { listTexts } from './list/listTexts'
import { overviewTexts } from './overview/overviewTexts'
import { webTexts } from './web/webTexts'

export const texts = { ...actionTexts, ...cardTexts, ...listTexts, ...overviewTexts, ...webTexts }
