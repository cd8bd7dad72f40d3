import { format } from 'node:util'

const logged: string[] = []
const expected: string[] = []

/** Harmless warnings of React Navigation, which appear once per test file. */
const harmless = [
  // Harmless, because the app doesn't save the navigation state. Parameters can therefore contain functions and
  // promises.
  'Non-serializable values were found in the navigation state',
  // Appears because links and shared features open a screen named "Main" inside another "Main".
  'Found screens with the same name nested inside one another',
  // Appears because React Native's version is 1000 in tests, which the drawer mistakes for an older version.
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
