const colors = {
  red: { primary: 'red', secondary: 'lightRed' },
  green: { primary: 'green', secondary: 'lightGreen' },
  orange: { primary: 'orange', secondary: 'lightOrange' },
  grey: { primary: 'neutral', secondary: 'lightNeutral' }
} as const

export type LabelGround = keyof typeof colors
export type LabelType = keyof (typeof colors)[LabelGround]

export const getLabelColor = (type: LabelType, bg: LabelGround) => ({ labelColor: colors[bg]?.[type] })
