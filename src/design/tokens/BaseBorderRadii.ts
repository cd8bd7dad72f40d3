export const BaseBorderRadii = {
  xsmall: 4,
  small: 8,
  'small-medium': 12,
  medium: 16,
  large: 24,
  full: 100
}
