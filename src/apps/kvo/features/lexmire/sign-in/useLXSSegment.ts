/*
 * Wraps sendEvent so that events from this feature share 'Lexmire' as first argument and take
 * their action from a fixed list.
 */
import { useSegment } from '../../../base/contexts/useSegment'

/**
 * The values themselves are sent, so rewording one changes the action that Segment receives.
 */
export enum LxsSegmentActions {
  ToOpenLexmireScreenInDorvelle = 'To open lexmire page in dorvelle',
  HeadToSubscribedModules = 'Head to subscribed modules',
  HeadToPickYourOwnModules = 'Head to pick your own modules',
  LearnMoreAboutModules = 'Learn more about modules',
  HeadToPackageSelection = 'Head to package selection',
  ReadAnFaq = 'Read an FAQ'
}

export function useLXSSegment() {
  const { sendEvent } = useSegment()
  return {
    LXSSegmentEvent: (action: LxsSegmentActions, properties: Record<string, unknown> = {}) =>
      sendEvent('Lexmire', action, properties)
  }
}
