/** Calls the function once the last call of several is `wait` milliseconds old, with what that one was given. */
export function debounce<Args extends unknown[]>(call: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const cancel = () => clearTimeout(timer)
  const debounced = (...args: Args) => {
    cancel()
    timer = setTimeout(() => call(...args), wait)
  }
  return Object.assign(debounced, { cancel })
}
