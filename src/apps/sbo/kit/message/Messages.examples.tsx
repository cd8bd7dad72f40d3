import { examples } from '@vimble/catalogue/Examples'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '../button/Button'
import { Divider } from '../Divider'
import { Sample } from '../examples/Sample'
import { Header } from '../header/Header'
import { Icon } from '../icons/Icon'
import { Progress } from '../progress/Progress'
import { BottomSheet, type BottomSheetHandle } from '../sheet/BottomSheet'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { TabBarBadge } from '../TabBarBadge'
import { MarkedText } from '../text/MarkedText'
import { Text } from '../text/Text'
import { IntroTooltipModal } from '../tooltip/IntroTooltipModal'
import { Tooltip } from '../tooltip/Tooltip'
import { Alert } from './Alert'
import { AlertBox } from './AlertBox'
import { DescriptionLengthError } from './DescriptionLengthError'
import { ErrorView } from './ErrorView'
import { ExpiredAccount } from './ExpiredAccount'
import { MessageBox } from './MessageBox'

const press = () => undefined
const navigation = { canGoBack: () => true, goBack: press, dispatch: press }

export default examples('Sembrio: messages', { core: {} }, () => ({
  Header: (
    <Sample>
      <Header navigation={navigation} title="Credit history" showRedDot headerRight={<Icon iconName="filters" />} />
    </Sample>
  ),
  Boxes: (
    <Sample>
      {(['info', 'warning', 'error', 'success'] as const).map(type => (
        <AlertBox
          key={type}
          type={type}
          icon="Information"
          title="Your listings"
          subtitle="Two of them end this week."
          actionText="Show them"
          onClose={press}
        />
      ))}
      <MessageBox
        description="The copy is a draft."
        iconName="check_circle"
        color={Colors.successAlert}
        actionLabel="Edit the copy"
        enableClose
      />
      <MessageBox gracePeriodProps={{ updateAction: press }} color={Colors.error} />
      <MessageBox expiredSubProps={{ date: '3 Mar 2026', onPressHideAction: press }} color={Colors.premium} />
    </Sample>
  ),
  'Dialogs and bottom sheets': () => {
    const sheet = useRef<BottomSheetHandle>(null)
    const [open, setOpen] = useState('')
    const close = () => setOpen('')
    return (
      <Sample>
        <Button.Outlined title="Open a dialog" onPress={() => setOpen('alert')} />
        <Button.Outlined title="Reject a description" onPress={() => setOpen('description')} />
        <Button.Outlined title="Show progress" onPress={() => setOpen('progress')} />
        <Button.Outlined title="Open a bottom sheet" onPress={() => sheet.current?.open()} />
        <Alert
          isVisible={open === 'alert'}
          title="Leave without saving?"
          description="What you have changed will be lost."
          primaryButtonTitle="Leave"
          primaryButtonOnPress={close}
          cancelButtonOnPress={close}
        />
        <DescriptionLengthError
          isVisible={open === 'description'}
          errors={['DESCRIPTION_EXCEED_MAX_LENGTH', 'DESCRIPTION_CONTAINS_RACIST_WORD']}
          action="publish"
          editButtonOnPress={close}
          cancelButtonOnPress={close}
        />
        <Progress.Dialog visible={open === 'progress'} text={<Text>Publishing</Text>} onAnimationFinished={close} />
        <BottomSheet
          ref={sheet}
          title="Sort by"
          subtitle="Newest first"
          selectedValue={0}
          itemDivider
          options={['Date', 'Price', 'Days left'].map(title => ({
            key: title,
            title,
            onPress: () => sheet.current?.close()
          }))}
        />
      </Sample>
    )
  },
  Tooltips: (
    <Sample>
      <Tooltip tip="Your listing is upgraded again when the upgrade ends.">
        <Icon iconName="Information" />
      </Tooltip>
      <View style={styles.tall}>
        <IntroTooltipModal
          isVisible
          title="Your listings have moved"
          description="Find all of them here, with what you can do."
          actionTitle="Got it"
          arrowPosition={40}
        />
      </View>
    </Sample>
  ),
  'Full screen': (
    <Sample>
      <ErrorView title="We could not load this page" description="Please try again." actionLabel="Try again" />
      <Divider />
      <ExpiredAccount />
    </Sample>
  ),
  Indicators: (
    <Sample>
      <Progress />
      <MarkedText style={Fonts.weight300_16} text="Taman Desa, Jalan Desa 12" pattern={/\bdesa/i} />
      <View style={styles.tab}>
        <Icon iconName="lead_outline" />
        <TabBarBadge badgeNumber={120} />
      </View>
    </Sample>
  )
}))

const styles = StyleSheet.create({ tall: { height: 220 }, tab: { width: 24, margin: 16 } })
