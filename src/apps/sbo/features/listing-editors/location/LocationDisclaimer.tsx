import { useEffect, useState } from 'react'
import { KEY } from '../../../base/storage/KEY'
import { records } from '../../../base/storage/records'
import { translate } from '../../../base/texts/translate'
import { AlertBox } from '../../../kit/message/AlertBox'
import { useUser } from '../../../stores/user/useUser'

const MAX_TIMES_SHOWN = 3

/** Tells agents who are new to the editor that they can't change the location later. */
export function LocationDisclaimer() {
  const id = String(useUser().user?.id)
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    const key = KEY.displayStep1LocationDisclaimerCount
    void records
      .getItem<Record<string, number>>(key)
      .then(counts => {
        const shown = counts?.[id] ?? 0
        if (shown >= MAX_TIMES_SHOWN) return undefined
        setVisible(true)
        return records.setItem(key, { ...counts, [id]: shown + 1 })
      })
      .catch(() => undefined)
  }, [id])
  return (
    <AlertBox
      icon="Information"
      title={translate('step1_disclaimer_title')}
      subtitle={translate('step1_disclaimer')}
      isVisible={isVisible}
      onClose={() => setVisible(false)}
    />
  )
}
