/** The sandbox's own time, which can be moved forward to see what happens later. */
export class Clock {
  private ahead = 0

  constructor(private readonly real: () => number = Date.now) {}

  now = (): number => this.real() + this.ahead

  date = (): Date => new Date(this.now())

  forward(seconds: number) {
    this.ahead += seconds * 1000
  }
}
