export function ProfileDetails() {
  return null
}
