import { fontFace } from '@vimble/tokens/fontFace'
import { Colors } from './Colors'
import { type AnyStyle, createStyles } from './createStyles'

const bold = fontFace('Poppins', 'SemiBold')
const title = fontFace('Poppins', 'Regular')
const regular = fontFace('Inter', 'Regular')

const style = (fontFamily: string, fontSize: number, lineHeight: number, color: string): AnyStyle => ({
  fontFamily,
  fontSize,
  lineHeight,
  color,
  // Thai letters use one of the phone's fonts, which needs an explicit weight.
  ...(fontFamily === bold && { fontWeight: '600' })
})

interface Inks {
  /** Colour of titles and body texts. */
  strong: string
  /** Colour of secondary texts. */
  soft: string
  /** Colour of disabled texts. */
  dimmed: string
}

const createTextStyles = ({ strong, soft, dimmed }: Inks) =>
  createStyles({
    textBase: style(regular, 14, 20, strong),
    caption: style(regular, 12, 16, soft),
    captionSmall: style(regular, 11, 14, soft),
    captionText: style(bold, 12, 16, strong),
    captionTiny: style(regular, 10, 14, Colors.white),
    captionTinyDark: style(regular, 10, 14, strong),
    captionTinyBold: style(bold, 10, 14, strong),
    captionTinyBold2: style(bold, 10, 14, soft),
    tag: style(bold, 10, 14, Colors.white),
    button: style(bold, 14, 20, strong),
    button2: style(bold, 12, 18, strong),
    button3: style(bold, 16, 24, strong),
    pressableTitle: style(bold, 14, 20, Colors.cinnabar),
    reversedButton: style(bold, 14, 20, Colors.white),
    reversedButtonDimmed: { ...style(bold, 14, 20, Colors.white), opacity: 0.6 },
    h1: style(bold, 28, 36, strong),
    h2: style(bold, 24, 32, strong),
    h3: style(bold, 20, 28, strong),
    h5: style(bold, 16, 24, strong),
    headline6: style(bold, 18, 26, strong),
    title: style(bold, 18, 26, strong),
    subtitle2: style(bold, 14, 20, soft),
    header: style(bold, 18, 24, strong),
    subText1: style(bold, 16, 24, strong),
    subText2: style(regular, 14, 20, soft),
    bodyRegular1: style(regular, 16, 24, strong),
    bodyRegular1Green: style(regular, 16, 24, Colors.emeraldGreen),
    bodyRegular2: style(regular, 14, 20, strong),
    bodyRegular3: style(regular, 12, 18, strong),
    bodyRegular4: style(regular, 10, 14, strong),
    bodyBigRegular: style(regular, 18, 26, strong),
    bodyRegular3Dimmed: style(regular, 12, 18, dimmed),
    bodyBold1: style(bold, 16, 24, strong),
    bodyBold2: style(bold, 14, 20, strong),
    bodyBold3: style(bold, 12, 18, strong),
    bodyBold4: style(bold, 11, 16, strong),
    bodyBold5: style(bold, 10, 14, strong),
    bodySmall1: style(regular, 11, 16, strong),
    paraRegular1: style(regular, 14, 22, strong),
    paraRegular2: style(regular, 12, 20, strong),
    paraBold1: style(bold, 14, 22, strong),
    paraBold2: style(bold, 12, 20, strong),
    subHeading: style(bold, 16, 24, soft),
    textFontPoppinsBase: style(title, 14, 20, strong),
    textFontPoppinsBold: style(bold, 16, 24, strong),
    textFontPoppinsBoldDimmed: style(bold, 16, 24, dimmed),
    sectionLabel: style(regular, 14, 20, soft),
    sectionTitleLeft: { ...style(bold, 14, 20, strong), textAlign: 'left' },
    captionWarningText: style(regular, 12, 16, Colors.orangeDark),
    warningTag: style(bold, 10, 14, Colors.orangeDark),
    disabledPerformanceTitle: style(regular, 12, 18, dimmed),
    performanceTitle: style(bold, 12, 18, strong),
    contextBold2: style(bold, 14, 20, strong),
    subDescription: style(regular, 12, 18, dimmed)
  })

export const lightTextStyles = createTextStyles({
  strong: Colors.mineShaft,
  soft: Colors.corduroy,
  dimmed: Colors.shuttleGray
})

export const darkTextStyles = () =>
  createTextStyles({ strong: Colors.white, soft: Colors.silver, dimmed: Colors.dustyGray })
