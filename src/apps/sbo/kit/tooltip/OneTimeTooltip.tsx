import { useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import { translate } from '../../base/texts/translate'
import { IntroTooltipModal } from './IntroTooltipModal'

interface OnceTipProps {
  /** Storage key that remembers whether the tip has been seen. */
  name: keyof typeof KEY
  title: string
  description: string
  containerStyle: StyleProp<ViewStyle>
}

const ignore = () => undefined

/** Introduces the element above, once per installation. */
export function OneTimeTooltip({ name, ...bubble }: OnceTipProps) {
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    let isActive = true
    records.getItem(KEY[name]).then(due => isActive && setShown(due !== false), ignore)
    return () => {
      isActive = false
    }
  }, [name])
  const close = () => {
    setShown(false)
    records.setItem(KEY[name], false).catch(ignore)
  }
  return (
    <IntroTooltipModal
      isVisible={isShown}
      actionTitle={translate('ok')}
      handleActionPress={close}
      handleDismissAction={close}
      arrowType="top"
      {...bubble}
    />
  )
}
