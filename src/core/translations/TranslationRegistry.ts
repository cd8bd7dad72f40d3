import type { Resource } from './i18n'

/** A feature's texts. Every feature binds its own under this class; start-up registers them all. */
export abstract class TranslationRegistry {
  abstract namespace(): string
  abstract resource(): Resource
}
