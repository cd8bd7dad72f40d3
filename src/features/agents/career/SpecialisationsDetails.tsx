export function SpecialisationsDetails() {
  return null
}
