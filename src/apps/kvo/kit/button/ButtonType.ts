export const ButtonType = {
  Bordered: 'bordered',
  BorderedBasic: 'borderedBasic',
  Primary: 'primary',
  Fab: 'fab',
  Round: 'round',
  Textonly: 'textonly',
  Tertiary: 'tertiary'
} as const
export type ButtonType = (typeof ButtonType)[keyof typeof ButtonType]

export const ButtonSize = { Small: 'small', Large: 'large' } as const
export type ButtonSize = (typeof ButtonSize)[keyof typeof ButtonSize]
