export function ManageLibraryScreen() {
  return null
}
