import { examples } from '@vimble/catalogue/Examples'
import { Text } from '../text/Text'
import { Sample } from './Sample'

const kelvaro = { Text }

export default examples('Kit: texts', { kelvaro }, ({ Text }) => ({
  'Every type': (
    <Sample gap={4}>
      {Object.entries(Text.types).map(([name, type]) => (
        <Text key={name} type={type}>
          {name} · ที่อยู่เพื่อนบ้าน
        </Text>
      ))}
    </Sample>
  ),
  'Long texts': (
    <Sample>
      <Text>Three agents asked about the corner unit this morning. Call them back before noon.</Text>
      <Text>มีผู้สนใจห้องมุมสามรายเมื่อเช้านี้ โทรกลับก่อนเที่ยงเพื่อไม่ให้พลาดโอกาสปิดการขาย ที่นี่ ปู่ ผู้ ญี่ปุ่น</Text>
      <Text type={Text.types.H3}>ยืนยันตัวตนเพื่อเข้าสู่ระบบ ผู้ใหญ่ที่ญี่ปุ่น กุ้งน้ำปู่ ซื้อที่ดินใหญ่</Text>
    </Sample>
  ),
  'Parsed text': (
    <Sample>
      <Text
        isParsedText
        parsedTextProps={{
          parse: [{ pattern: /<b>(.*?)<\/b>/, style: { fontWeight: '600' }, renderText: (_, [, bold]) => bold }]
        }}
      >
        {'Press <b>Repost</b> to go back to the top, or <b>Boost</b> to stay there.'}
      </Text>
    </Sample>
  )
}))
