export function FeaturedReviewSection() {
  return null
}
