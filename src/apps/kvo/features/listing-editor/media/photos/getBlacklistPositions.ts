import { MediaStatusCodes } from '../../../../base/constants/media'
import { type Displayed, isStored } from '../displayedMedia'

type Rule = (isForward: boolean, activeIndex?: number) => number[]

/** For each photo, returns where it can't be dropped, so that a suspended photo can't become the cover. */
export function getBlacklistPositions(displayedData: readonly (Displayed | undefined)[]): (Rule | undefined)[] {
  const rules: (Rule | undefined)[] = []
  let isActiveFound = false
  displayedData.forEach((item, index) => {
    const before = index - 1
    const rule = rules[before]
    rules[index] = undefined
    if (!displayedData[before]) return
    if (!isStored(item) || item.statusCode !== MediaStatusCodes.Susp) isActiveFound = true
    else if (rule && !isActiveFound) {
      rules[index] = (isForward, activeIndex) => (isForward && activeIndex !== before ? [...rule(true), before] : [0])
    } else rules[index] = () => [0]
  })
  return rules
}
