import { format } from 'node:util'

const heard: string[] = []
const expected: string[] = []

/** What React Navigation warns of, once for each test file, although nothing is wrong. */
const intended = [
  // Until the app stores where the agent is, parameters can hold functions and promises.
  'Non-serializable values were found in the navigation state',
  // Until each screen has a name of its own: links and shared features open a "Main" within "Main".
  'Found screens with the same name nested inside one another',
  // Until its drawer counts React Native 1000, which tests pretend to have, among the newer ones.
  'InteractionManager has been deprecated'
]

for (const level of ['warn', 'error'] as const)
  console[level] = (...words: unknown[]) => void heard.push(format(...words))

/** For a test that causes warnings or errors with these texts. Any other fails its test, and so does one that stays away. */
export function expectComplaint(...texts: string[]) {
  expected.push(...texts)
}

export function checkComplaints() {
  const [complaints, texts] = [heard.splice(0), expected.splice(0)]
  const strange = complaints.filter(complaint => ![...intended, ...texts].some(text => complaint.includes(text)))
  const missing = texts.filter(text => !complaints.some(complaint => complaint.includes(text)))
  if (strange.length) throw new Error(`The test has caused\n${strange.join('\n\n')}`)
  if (missing.length) throw new Error(`The test has not caused\n${missing.join('\n')}`)
}
