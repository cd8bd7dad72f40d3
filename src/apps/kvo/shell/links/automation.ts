import { decode } from '../../kit/links/parseQuery'

/** Links of interface tests, which may carry an account to sign in with. */
export const isAutomationLink = (url: string): boolean => `${url} ${decode(url)}`.includes('//automation/')

/** The link without the account, also where that lies encoded within another link. */
export const withoutAccount = (url: string): string =>
  url.replace(/(username|password)(=[^&]*|%3D((?!%26|&).)*)/gis, '')
