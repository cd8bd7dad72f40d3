export function RequestReviewScreen() {
  return null
}
