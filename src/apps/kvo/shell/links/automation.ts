import { decode } from '../../kit/links/parseQuery'

/** Returns whether a link comes from a UI test. Such links may contain credentials to sign in with. */
export const isAutomationLink = (url: string): boolean => `${url} ${decode(url)}`.includes('//automation/')

/** Removes the credentials from a link, even if they are encoded inside another link. */
export const withoutCredentials = (url: string): string =>
  url.replace(/(username|password)(=[^&]*|%3D((?!%26|&).)*)/gis, '')
