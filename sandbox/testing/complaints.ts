import { format } from 'node:util'

const logged: string[] = []
const expected: string[] = []

/** Harmless warnings of React Navigation, which appear once per test file. */
const harmless = [
  // Harmless until the app saves the navigation state, because parameters can contain functions and promises.
  'Non-serializable values were found in the navigation state',
  // Appears until each screen has its own name: links and shared features open a "Main" within "Main".
  'Found screens with the same name nested inside one another',
  // Appears until the drawer counts React Native 1000, which tests pretend to have, as a newer version.
  'InteractionManager has been deprecated'
]

for (const level of ['warn', 'error'] as const)
  console[level] = (...args: unknown[]) => void logged.push(format(...args))

/** Expects warnings or errors with these texts. The test fails if one of them is missing, or if there are others. */
export function expectConsoleMessage(...texts: string[]) {
  expected.push(...texts)
}

export function checkComplaints() {
  const [complaints, texts] = [logged.splice(0), expected.splice(0)]
  const unexpected = complaints.filter(complaint => ![...harmless, ...texts].some(text => complaint.includes(text)))
  const missing = texts.filter(text => !complaints.some(complaint => complaint.includes(text)))
  if (unexpected.length) throw new Error(`Unexpected warnings or errors:\n${unexpected.join('\n\n')}`)
  if (missing.length) throw new Error(`Missing warnings or errors:\n${missing.join('\n')}`)
}
