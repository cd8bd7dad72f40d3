import { idAsText } from '../../base/contexts/useLocalize'
import '../../kit/signedIn'
import { initialsOf } from './list/initialsOf'
import { rateHelper } from './review/rateHelper'
import { isHidden, statusEntries } from './review/reviewStatus'

test.each([
  [undefined, 1],
  [0.2, 1],
  [0.3, 2],
  [1.2, 2],
  [1.25, 1],
  [1.3, 3],
  [4.3, 6],
  [5, 6],
  [5.1, 1]
])('the word for a rating of %s is number %d', (rating, word) => {
  expect(rateHelper(idAsText, rating)).toBe(`agent_rating_review.rating.rate.${word}`)
})

test.each([
  [' ann bee cee ', 'AB'],
  ['Ann  Bee', 'A'],
  [null, 'R']
])('the initials of "%s" are %s', (name, initials) => expect(initialsOf(name)).toBe(initials))

test.each([
  ['shown', { approvedTime: 1 }, ['ApprovedTime'], false],
  ['refused', { rejectedTime: 1 }, ['RejectedTime'], true],
  [
    'shown after an appeal',
    { approvedTime: 1, challengedTime: 2, challengeRejectedTime: 3 },
    ['ChallengeRejectedTime', 'ChallengedTime', 'ApprovedTime'],
    false
  ],
  [
    'refused, and shown after an appeal for it',
    { rejectedTime: 1, challengedTime: 2, challengeApprovedTime: 3 },
    ['ChallengeApprovedTime', 'ChallengedTime', 'RejectedTime'],
    false
  ],
  [
    'hidden after an appeal',
    { approvedTime: 1, challengedTime: 2, challengeApprovedTime: 3 },
    ['ChallengeApprovedTime', 'ChallengedTime', 'ApprovedTime'],
    true
  ],
  ['new', {}, [], false]
])('a review that is %s', (_, times, keys, hidden) => {
  const review = { recordId: '1', ...times }
  expect(statusEntries(review).map(({ key }) => key)).toEqual(keys)
  expect(isHidden(review)).toBe(hidden)
})
