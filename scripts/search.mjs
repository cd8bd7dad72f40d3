import { spawn } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { styleText } from 'node:util'

const [minutes, ...words] = process.argv.slice(2)
if (!(Number(minutes) > 0)) {
  console.error(
    'Usage: npm run search -- MINUTES [FOLDER …]\nPlays new random sequences, for MINUTES in each file that has some, and lets each request of every fault scenario fail in every way.'
  )
  process.exit(2)
}

/** Seconds per run. Each run is a new process, because sequences leak some memory. */
const runSeconds = 30

const read = (program, args, env) =>
  new Promise(resolve => {
    const child = spawn(program, args, { env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] })
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', data => (output += data))
    child.on('close', code => resolve({ code, output }))
  })

const filesWith = async text => {
  const { output } = await read('git', ['grep', '-lIE', '--untracked', text, '--', 'src/*.test.*'])
  return output.split('\n').filter(Boolean)
}
/** Files whose tests end by themselves, and run only once. */
const withFaults = await filesWith('testing/testWithFaults')
const files = [...withFaults, ...(await filesWith('\\bsequences.*testing/sequences'))]
const chosen = files.filter(file => !words.length || words.some(word => file.includes(word)))
if (!chosen.length)
  console.error(`No file there has random sequences or fault scenarios. These do:\n${files.join('\n')}`)

/** Failures are compared by their steps only, because the seed and the place in the code differ each time. */
const failuresIn = output => output.split(/^ {2}● (?=.*\n\n)/m).slice(1)
const stepsOf = failure => failure.split('To repeat')[0]

async function search(file) {
  const end = Date.now() + minutes * 60_000
  const known = new Map()
  const hasFaults = withFaults.includes(file)
  let count = 0
  do {
    const { code, output } = await read('node_modules/.bin/jest', ['-w', '1', '--runTestsByPath', file], {
      SEARCH_SECONDS: runSeconds
    })
    for (const [, number] of output.matchAll(/^\s+(\d+) (?:sequences|faults)$/gm)) count += Number(number)
    if (code === 0) continue
    for (const failure of failuresIn(output)) {
      if (!known.has(stepsOf(failure))) console.log(`${styleText('red', file)}\n${failure}`)
      known.set(stepsOf(failure), true)
    }
    // The tests can't even start, so don't run them again.
    if (!known.size) {
      console.log(output)
      known.set(output, true)
      break
    }
  } while (!hasFaults && Date.now() < end)
  const what = hasFaults ? 'faults' : 'sequences'
  return `${known.size ? 'FAILED' : 'passed'} ${file}: ${count} ${what}${known.size ? `, ${known.size} failed` : ''}`
}

const results = []
const waiting = [...chosen]
await Promise.all(
  Array.from({ length: availableParallelism() }, async () => {
    for (let file = waiting.shift(); file; file = waiting.shift()) results.push(await search(file))
  })
)
console.log(results.sort().join('\n'))
process.exit(results.length && results.every(result => result.startsWith('passed')) ? 0 : 1)
