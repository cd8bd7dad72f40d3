/**
 * Lets tests run as on another day: NOW=2027-02-28T23:50+08:00 npm run unit. Time goes on from there. Runs as it stands
 * in browsers, too.
 */
function setClock(scope, now) {
  const { Date: Real } = scope
  const ahead = Real.parse(now) - Real.now()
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

module.exports = { setClock }
