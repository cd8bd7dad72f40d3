export function SkillsDetails() {
  return null
}
