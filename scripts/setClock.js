const { NOW } = process.env

/** Lets tests run as on another day: NOW=2027-02-28T23:50+08:00 npm run unit. Time goes on from there. */
const ahead = NOW ? Date.parse(NOW) - Date.now() : 0
if (Number.isNaN(ahead)) throw new Error(`NOW is no time: ${NOW}`)

/** Moves the clock of a global object. Runs as it stands in browsers, too. */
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
