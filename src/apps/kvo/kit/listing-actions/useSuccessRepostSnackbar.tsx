import { COUNTRY, Countries } from '../../base/constants/build'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import { validations } from '../../base/forms/validations'
import { Text } from '../text/Text'
import { Colors } from '../theme/Colors'
import { Platform } from '../theme/Platform'

// White text in every theme, because the snackbar is always dark.
const style = { color: Colors.white }
const boldActions = { pattern: validations.regexListingActions, style: { fontFamily: Platform.button.fontFamily } }

/** Tells the agent that a listing has been reposted or, after a free repost in Thailand, extended. */
export function useSuccessRepostSnackbar() {
  const snackbar = useGlobalSnackbar()
  const { formatMessage } = useLocalize()
  const show = ({ charge, listingTitle }: { charge: number; listingTitle: string }) => {
    const isExtended = COUNTRY === Countries.Th && charge === 0
    const id = isExtended ? 'ad_product.extend_successfully' : 'ad_product.repost_successfully'
    const text = formatMessage({ id }, { listingTitle })
    snackbar.show({
      message: () => (
        <Text type={Text.types.Caption} style={style} isParsedText parsedTextProps={{ parse: [boldActions] }}>
          {text}
        </Text>
      ),
      actionText: formatMessage({ id: 'outage.btn.dismiss' })
    })
  }
  return { show }
}
