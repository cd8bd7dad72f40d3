/** Clock of the sandbox. Moving it forward shows what happens later, for example when a token expires. */
export class Clock {
  private ahead = 0

  constructor(private readonly real: () => number = Date.now) {}

  now = (): number => this.real() + this.ahead

  date = (): Date => new Date(this.now())

  forward(seconds: number) {
    this.ahead += seconds * 1000
  }
}
