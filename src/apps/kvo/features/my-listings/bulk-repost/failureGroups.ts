import type { CountedTextId } from '../../../base/formats/localeSingularOrMultiple'
import type { TextId } from '../../../base/texts/Texts'

type Code = string | number

/** Why listings weren't reposted, by the service's error code. */
export const FAILURE_GROUP_TITLES_MAP: Partial<Record<Code, CountedTextId>> = {
  4005: 'listings.repost_failure_4005_title',
  10001: 'listings.repost_failure_10001_title',
  10002: 'listings.repost_failure_10002_title',
  10003: 'listings.repost_failure_10003_title',
  10004: 'listings.repost_failure_10004_title',
  10005: 'listings.repost_failure_10005_title',
  10006: 'listings.repost_failure_10006_title',
  10007: 'listings.repost_failure_10007_title',
  10008: 'listings.repost_failure_10008_title',
  10009: 'listings.repost_failure_10009_title',
  10010: 'listings.repost_failure_10010_title',
  10011: 'listings.repost_failure_10011_title'
}

/** What the agent can do about the failure, by the service's error code. */
export const FAILURE_GROUP_DESCRIPTIONS_MAP: Partial<Record<Code, TextId>> = {
  10002: 'listings.repost_failure_10002_description',
  10003: 'listings.repost_failure_10003_description',
  10004: 'listings.repost_failure_10004_description',
  10006: 'listings.repost_failure_10006_description',
  10007: 'listings.repost_failure_10007_description'
}
