import type { Resource } from './i18n'

/** A feature's texts. Every feature binds a subclass, and start-up registers them all. */
export abstract class TranslationRegistry {
  abstract namespace(): string
  abstract resource(): Resource
}
