const { NOW } = process.env

/** Offset in ms, to run tests as on another day: NOW=2027-02-28T23:50+08:00 npm run unit. Time goes on from there. */
const ahead = NOW ? Date.parse(NOW) - Date.now() : 0
if (Number.isNaN(ahead)) throw new Error(`NOW is not a valid time: ${NOW}`)

/** Shifts the clock of a global object. Must be self-contained, because its source text also runs in browsers. */
function setClock(scope, ahead) {
  const { Date: Real } = scope
  scope.Date = class Shifted extends Real {
    constructor(...values) {
      if (values.length === 0) super(Real.now() + ahead)
      else super(...values)
    }
    static now() {
      return Real.now() + ahead
    }
  }
}

module.exports = { ahead, setClock }
