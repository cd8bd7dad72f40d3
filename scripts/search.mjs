import { spawn } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { styleText } from 'node:util'

const [minutes, ...words] = process.argv.slice(2)
if (!(Number(minutes) > 0)) {
  console.error(
    'npm run search -- MINUTES [FOLDER …]: random sequences from fresh seeds, so long for each file that tests them, and each request of an act disturbed in every way'
  )
  process.exit(2)
}

/** Seconds per run. Each run is a new process, because sequences leak some memory. */
const turn = 30

const read = (program, args, env) =>
  new Promise(resolve => {
    const child = spawn(program, args, { env: { ...process.env, ...env }, stdio: ['ignore', 'pipe', 'pipe'] })
    let said = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', data => (said += data))
    child.on('close', code => resolve({ code, said }))
  })

const filesWith = async text => {
  const { said } = await read('git', ['grep', '-lIE', '--untracked', text, '--', 'src/*.test.*'])
  return said.split('\n').filter(Boolean)
}
/** Files whose tests end by themselves, and run only once. */
const disturbed = await filesWith('testing/disturbed')
const files = [...disturbed, ...(await filesWith('\\bsequences.*testing/sequences'))]
const chosen = files.filter(file => !words.length || words.some(word => file.includes(word)))
if (!chosen.length) console.error(`No file there tests sequences, or disturbs requests. These do:\n${files.join('\n')}`)

/** Failures are compared by their steps only, because the seed and the place in the code differ each time. */
const failuresIn = said => said.split(/^ {2}● (?=.*\n\n)/m).slice(1)
const stepsOf = failure => failure.split('Once more')[0]

async function search(file) {
  const end = Date.now() + minutes * 60_000
  const known = new Map()
  const isDisturbed = disturbed.includes(file)
  let count = 0
  do {
    const { code, said } = await read('node_modules/.bin/jest', ['-w', '1', '--runTestsByPath', file], {
      SEARCH_SECONDS: turn
    })
    for (const [, number] of said.matchAll(/^\s+(\d+) (?:sequences|disturbances)$/gm)) count += Number(number)
    if (code === 0) continue
    for (const failure of failuresIn(said)) {
      if (!known.has(stepsOf(failure))) console.log(`${styleText('red', file)}\n${failure}`)
      known.set(stepsOf(failure), true)
    }
    // The tests can't even start, so don't run them again.
    if (!known.size) {
      console.log(said)
      known.set(said, true)
      break
    }
  } while (!isDisturbed && Date.now() < end)
  const what = isDisturbed ? 'disturbances' : 'sequences'
  return `${known.size ? 'FAILED' : 'passed'} ${file}: ${count} ${what}${known.size ? `, ${known.size} of them wrong` : ''}`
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
