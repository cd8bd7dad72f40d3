import { examples } from '@vimble/catalogue/Examples'
import { Sample } from '../examples/Sample'
import { CustomHighlightedText } from './CustomHighlightedText'
import { HighlightedText } from './HighlightedText'
import { TypewriterText } from './TypewriterText'

const styles = {
  baseStyle: 'body/s',
  baseColor: 'text/active/secondary',
  highlightedStyle: 'label/m',
  highlightedColor: 'text/active/primary'
} as const

export default examples('Kit: passages', { kelvaro: { HighlightedText } }, ({ HighlightedText }) => ({
  'Searched for': (
    <Sample>
      <HighlightedText {...styles} text="+65 8123 4567 or 81234568" value="8123 456" />
      <HighlightedText {...styles} text="+65 (8123) 4567" value="" regex="+65 (" />
      <CustomHighlightedText {...styles} prefix text="Tan Mei Lin, Tanjong Pagar" value="tan lin" />
      <CustomHighlightedText {...styles} prefix text="ที่อยู่ห้วยขวางใกล้รถไฟฟ้า" value="ห้วย" />
    </Sample>
  ),
  'Typed letter by letter': (
    <Sample>
      <TypewriterText
        text={['Prices rose by 3% in a year.', 'ราคาที่อยู่อาศัยเพิ่มขึ้นร้อยละสามในหนึ่งปี น้ำไม่ท่วม']}
        typeDelay={10}
        startAnimation
        typography="body/xs"
      />
    </Sample>
  )
}))
