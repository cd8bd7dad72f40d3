/** Every icon of a field is as wide and as high. */
export const ICON_SIZE = 24
