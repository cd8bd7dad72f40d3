export function AwardsDetails() {
  return null
}
