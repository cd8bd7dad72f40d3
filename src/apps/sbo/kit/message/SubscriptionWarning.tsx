import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet } from 'react-native'
import { DateFormatter, type DateLike } from '../../base/formats/DateFormatter'
import { StringifyAsyncStorage } from '../../base/storage/StringifyAsyncStorage'
import { Colors } from '../styles/Colors'
import { MessageBox } from './MessageBox'

const { getItem, setItem, removeItem, KEY } = StringifyAsyncStorage
const ignore = () => undefined

/** Warns that the subscription has expired, until the agent hides it. Comes back if a renewed subscription expires. */
export function SubscriptionWarning({ endDate }: { endDate?: DateLike }) {
  const [isShown, setShown] = useState(false)

  useFocusEffect(
    useCallback(() => {
      if (!endDate) return
      let isActive = true
      if (DateFormatter.isSubscriptionExpired(endDate))
        getItem(KEY.hideSubWarning).then(isHidden => isActive && setShown(!isHidden), ignore)
      else {
        removeItem(KEY.hideSubWarning).catch(ignore)
        setShown(false)
      }
      return () => {
        isActive = false
      }
    }, [endDate])
  )

  const hide = () => {
    setItem(KEY.hideSubWarning, true).catch(ignore)
    setShown(false)
  }
  if (!isShown || !endDate) return null
  const date = DateFormatter.subscriptionWarningDate(endDate)
  return <MessageBox color={Colors.premium} expiredSubProps={{ date, onPressHideAction: hide }} style={styles.box} />
}

const styles = StyleSheet.create({ box: { marginTop: 16, backgroundColor: Colors.uploadImageNoteBG } })
