const colors = {
  red: { primary: 'red', secondary: 'lightRed' },
  green: { primary: 'green', secondary: 'lightGreen' },
  orange: { primary: 'orange', secondary: 'lightOrange' },
  grey: { primary: 'neutral', secondary: 'lightNeutral' }
} as const

export type LabelBackground = keyof typeof colors
export type LabelType = keyof (typeof colors)[LabelBackground]

export const getLabelColor = (type: LabelType, bg: LabelBackground) => ({ labelColor: colors[bg]?.[type] })
