export function SellWithMe() {
  return null
}
