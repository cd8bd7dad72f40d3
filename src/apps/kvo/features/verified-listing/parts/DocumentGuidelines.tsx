import { Icon } from '@vimble/packages/kelvaro'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { vLIntroductionConfig } from '../config'
import { List } from './List'

/** Documents that an application needs. */
export function DocumentGuidelines() {
  const { formatMessage } = useLocalize()
  return vLIntroductionConfig.preVerificationStep.documentList.map(({ textLocaleKey, icon }) => (
    <List
      key={textLocaleKey}
      leftSlot={<Icon icon={icon} width={40} height={40} />}
      body={formatMessage({ id: textLocaleKey })}
    />
  ))
}
