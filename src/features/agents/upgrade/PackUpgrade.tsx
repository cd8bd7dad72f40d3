export function PackUpgrade() {
  return null
}
