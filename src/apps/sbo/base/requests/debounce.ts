/** Calls the function `wait` ms after the last of several calls, with the arguments of that call. */
export function debounce<Args extends unknown[]>(call: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const cancel = () => clearTimeout(timer)
  const debounced = (...args: Args) => {
    cancel()
    timer = setTimeout(() => call(...args), wait)
  }
  return Object.assign(debounced, { cancel })
}
