import { Platform } from 'react-native'
import { type ActionPlace, originOf } from './originOf'

test.each<[ActionPlace, string, string]>([
  ['listing', 'listing-management-mobile-android-single', 'mobile-android-notification-single'],
  ['renewal', 'listing-management-mobile-android-auto', 'mobile-android-notification-auto'],
  ['performance', 'listing-management-performance-mobile-android-single', 'mobile-android-notification-single'],
  ['editor', 'listing-creation-mobile-android', 'mobile-android-notification-single'],
  ['autoRepost', 'mobile-android-single', 'mobile-android-notification-single'],
  ['bulk', 'mobile-android-bulk', 'mobile-android-notification-bulk'],
  ['featuredAgent', 'featured-agent-booking-mobile-android', 'featured-agent-booking-mobile-android']
])('%s', (place, direct, notification) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  expect([originOf(place), originOf(place, true)]).toEqual([direct, notification])
})
