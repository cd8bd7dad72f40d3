import type { TextId } from '../../../base/texts/Texts'

export const AUTOMATION_IDS = {
  PROGRESS_SECTION_CONTAINER: 'verification-progress-section',
  PROGRESS_ITEM_WRAPPER: 'verification-progress-item',
  PROGRESS_CONNECTOR_CONTAINER: 'verification-progress-connector',
  PROGRESS_CONNECTOR_PIPE: 'verification-progress-connector-pipe',
  LOADING_OUTER_CONTAINER: 'verification-progress-loading'
} as const

export interface ButtonState {
  label: TextId
  onPress: () => void
}

export interface StageBadge {
  text: TextId
  color: 'neutral' | 'orange' | 'green' | 'red'
}

export interface Ribbon {
  text: TextId
  color: 'warning' | 'neutral'
}

/** One stage on the way to the verified badge. */
export interface CardModel {
  id: string
  titleInfo: TextId
  description: TextId
  highlight?: TextId
  applicationStatus?: StageBadge
  button?: ButtonState & { isDisabled: boolean }
  isLoading: boolean
  /** Whether the agent has reached this stage. */
  isActive: boolean
  tooltip?: TextId
  ribbon?: Ribbon
}

export interface CardList {
  /** Cards from top to bottom. */
  items: CardModel[]
  isLoading: boolean
}
