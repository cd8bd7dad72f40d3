/*
 * Catalogue entries for messages within a screen: inline alerts, warnings, message boxes, the
 * contact note and the page indicator. Most groups pair a full example with a sparser one in Thai,
 * which shows the layout both with and without the optional parts. The handlers do nothing, so
 * closing or pressing a message leaves it in place.
 */
import { examples } from '@vimble/catalogue/Examples'
import { Sample } from '../examples/Sample'
import { IconDorvelle } from '../icons/IconDorvelle'
import { CommonWarning } from './CommonWarning'
import { InlineAlerts } from './InlineAlerts'
import { MessageBox } from './MessageBox'
import { NoteContactInfo } from './NoteContactInfo'
import { PageIndicator } from './PageIndicator'
import { WarningBulk } from './WarningBulk'

const { icons } = IconDorvelle
/**
 * Still has to be passed where a part depends on its handler or should look pressable.
 */
const press = () => undefined

/**
 * The `MessageBox` parameter shadows the import, so those entries draw the component that the
 * catalogue hands in. In the second inline alert, the pattern has to match words that occur in
 * `sub`, or nothing there would be pressable: change the two together. The warnings cover both
 * forms of `description`, a list and a single string, and tips with and without an icon and
 * handler.
 */
export default examples('Kit: notices', { kelvaro: { MessageBox } }, ({ MessageBox }) => ({
  'In a line': (
    <Sample>
      <InlineAlerts id="credits" icon={icons.Warning1} detail="3 of 12 listings could not be boosted" />
      <InlineAlerts
        id="terms"
        icon={icons.Tip}
        detail="ที่อยู่ของประกาศนี้ไม่ตรงกับแผนที่"
        sub="ตรวจสอบที่อยู่อีกครั้ง หรืออ่านเพิ่มเติมในศูนย์ช่วยเหลือ"
        parsedTextProps={{ parse: [{ pattern: /ศูนย์ช่วยเหลือ/, style: { fontWeight: '700' }, onPress: press }] }}
      />
    </Sample>
  ),
  Warnings: (
    <Sample>
      <WarningBulk
        id="credits"
        title="Not enough credits for all listings"
        description={['You need 24 credits and have 8.', 'The first 4 listings will be boosted.']}
        tip={[{ text: 'Buy credits', icon: icons.AdCredits, onPress: press }, { text: 'Boosts last for 7 days' }]}
      />
      <WarningBulk id="thai" outlined title="เครดิตไม่เพียงพอสำหรับผู้ใช้นี้" description="ซื้อเครดิตเพิ่มเพื่อดันประกาศทั้งหมดที่เลือกไว้" />
      <CommonWarning
        title=" You have reached your limit "
        message="Take a listing down before you post another."
        ctaTitle="See my listings"
        handleCTA={press}
      />
      <CommonWarning title="ถึงจำนวนประกาศสูงสุดแล้ว" message="ลบประกาศที่ไม่ใช้แล้วก่อนลงประกาศใหม่" />
    </Sample>
  ),
  'With an action': (
    <Sample>
      <MessageBox
        testId="quality"
        iconName={icons.Warning1}
        title="Your listing is nearly complete"
        description="Add two more photos so that buyers find it first."
        actionText="Add photos"
        onPress={press}
        rightIconName={icons.Close}
        rightIconAction={press}
      />
      <MessageBox testId="plain" iconName={icons.Tip} title="ประกาศที่มีรูปภาพครบถ้วนได้รับการติดต่อมากกว่าถึงสองเท่า" />
    </Sample>
  ),
  'Whom to ask': <NoteContactInfoInBoth />,
  Pages: (
    <Sample>
      <PageIndicator pages={4} progress={1} />
    </Sample>
  )
}))

/**
 * Can be used in the export above because function declarations are hoisted; a `const` would
 * depend on when the callback runs. Only the first note gets an id, so the two copies on one page
 * don't share the ids of their parts.
 */
function NoteContactInfoInBoth() {
  return (
    <>
      <Sample>
        <NoteContactInfo id="postal-code" />
      </Sample>
      <Sample locale="th">
        <NoteContactInfo />
      </Sample>
    </>
  )
}
