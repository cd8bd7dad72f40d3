/*
 * Gives browser tests a small in-memory image and two lookups that find controls by their
 * accessible name.
 */
import type { Page } from '@playwright/test'

/** The smallest possible PNG. */
export const photo = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
/**
 * Looking inside the group first keeps apart radios that share a name.
 */
export const choose = (page: Page, group: RegExp, name: string) =>
  page.getByRole('radiogroup', { name: group }).getByRole('radio', { name, exact: true }).click()
