/** Width and height of all icons in a field. */
export const ICON_SIZE = 24
