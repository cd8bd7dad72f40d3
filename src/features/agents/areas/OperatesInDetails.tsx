export function OperatesInDetails() {
  return null
}
