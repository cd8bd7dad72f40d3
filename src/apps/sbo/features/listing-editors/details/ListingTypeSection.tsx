import { referenceData } from '../../../base/codes/referenceData'
import { translate } from '../../../base/texts/translate'
import { SegmentedControl } from '../../../kit/form/SegmentedControl'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { useStudio } from '../../../stores/studio/useStudio'
import { detailsPart } from './detailsPart'
import { SaleTermsFields, useChannelChange } from './SaleTermsFields'

const { both } = referenceData.channelCodes

/** Form section for the channel (sale or rent) and the terms. Only older listings can be both for sale and for rent. */
export const ListingTypeSection = detailsPart(
  ['channelCode', 'isAuction', 'auctionDate', 'isCoAgency', 'listingRefNo'],
  function ListingTypeSection({ form: { data, listing, change } }) {
    const { isEditMode, clearStep4State } = useListingsCreation()
    const { appData } = useStudio()
    const termsOfChannel = useChannelChange(data)
    const channels = (appData?.channels ?? []).filter(({ code }) => code !== both || listing?.channel?.code === both)
    const press = (index: number) => {
      const { code } = channels[index]!
      if (code === data.channelCode) return
      change(termsOfChannel(code))
      // Clear the tiers and their prices, because they differ between sale and rent.
      clearStep4State()
    }
    return (
      <>
        <SegmentedControl
          mandatory
          label={translate('select_listing_type')}
          values={channels.map(({ description }) => description)}
          selectedIndex={channels.findIndex(({ code }) => code === data.channelCode)}
          onPress={press}
          disabled={isEditMode}
        />
        <SaleTermsFields terms={data} listing={listing} onChange={change} />
      </>
    )
  }
)
