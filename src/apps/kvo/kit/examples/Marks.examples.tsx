import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import { View } from 'react-native'
import { AccordionView } from '../AccordionView'
import { CreditWidget } from '../credit-widget/CreditWidget'
import { NumericTextInputStepper } from '../input/NumericTextInputStepper'
import { Search } from '../input/Search'
import { Label } from '../Label'
import { RatingStarView } from '../RatingStarView'
import { Text } from '../text/Text'
import { Sample } from './Sample'

const info = { amount: 1234, isExpiring: true, isLowCredits: false, nearestExpiringPackage: null }
const grounds = ['red', 'green', 'orange', 'grey'] as const

function Days() {
  const [days, setDays] = useState(3)
  const isTooLong = days > 10
  return (
    <NumericTextInputStepper
      id="days"
      value={days}
      error={isTooLong}
      errorText="At most 10 days"
      onValueChange={setDays}
    />
  )
}

function Letters() {
  const [chosen, setChosen] = useState('Ready')
  return (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      {['Ready', 'Hot', 'ผู้ซื้อ'].map(text => (
        <Label
          key={text}
          text={text}
          type="secondary"
          bg="green"
          isRounded
          isSelected={text === chosen}
          onPress={() => setChosen(text)}
        />
      ))}
    </View>
  )
}

function Finder() {
  const [text, setText] = useState('+65 (')
  return <Search value={text} placeholder="Search by name" onChangeText={setText} onCrossPress={() => setText('')} />
}

const credits = (
  <>
    <CreditWidget adCreditInfo={info} primeCreditInfo={{ ...info, isExpiring: false, isLowCredits: true }} />
    <CreditWidget adCreditInfo={{ ...info, isExpiring: false }} primeCreditInfo={{ ...info, amount: 98765.4 }} />
    <CreditWidget adCreditInfo={info} />
  </>
)

export default examples('Kit: marks and fields', { kelvaro: { Label } }, () => ({
  Labels: (
    <Sample>
      {(['primary', 'secondary'] as const).map(type => (
        <View key={type} style={{ flexDirection: 'row', gap: 8 }}>
          {grounds.map(bg => (
            <Label key={bg} text={bg === 'grey' ? 'ผู้ซื้อที่อยู่ใกล้' : 'Ready'} type={type} bg={bg} />
          ))}
        </View>
      ))}
      <Letters />
    </Sample>
  ),
  Credits: <Sample>{credits}</Sample>,
  'Thai credits': <Sample locale="th">{credits}</Sample>,
  Ratings: (
    <Sample>
      <RatingStarView rating={4.3} starSize={10} leftSpacing={6} />
      <RatingStarView rating={2.5} leftSpacing={12} subText="Very good" />
    </Sample>
  ),
  'Days, typed or counted': (
    <>
      <Sample>
        <Days />
      </Sample>
      <Sample locale="th">
        <Days />
      </Sample>
    </>
  ),
  Search: (
    <Sample>
      <Finder />
    </Sample>
  ),
  Accordion: (
    <Sample>
      <AccordionView title="Why is my listing not shown?" isExpanded>
        <Text>It waits for its photos to be checked.</Text>
      </AccordionView>
      <AccordionView title="ทำไมประกาศของฉันไม่ขึ้น">
        <Text>รูปภาพกำลังรอการตรวจสอบ</Text>
      </AccordionView>
    </Sample>
  )
}))
