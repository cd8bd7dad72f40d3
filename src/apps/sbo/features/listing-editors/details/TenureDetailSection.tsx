/*
 * Asks for the tenure, the two title types and the occupancy, each as a drop-down whose answer can
 * be cleared to null. The options come from the app data, and the answers are read from and
 * written to the shared form. The tenure also decides whether the number of years left on the
 * lease is asked for.
 */
import { translate } from '../../../base/texts/translate'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { UNEXPIRED_LEASE_YEAR_MAX_LENGTH } from '../../../stores/listing-creation/constants'
import { useStudio } from '../../../stores/studio/useStudio'
import { hasLease } from './detailsData'
import { detailsPart } from './detailsPart'
import { NumberField } from './NumberField'
import { OptionalDropDown } from './OptionalDropDown'

/** Form section for tenure, title types and occupancy. */
export const TenureDetailSection = detailsPart(
  ['tenureCode', 'unexpiredLeaseYear', 'titleTypeCode', 'landTitleTypeCode', 'occupancyCode'],
  function TenureDetailSection({ form: { data, isNewer, change, isShown } }) {
    // While the app data is missing, the options are undefined and `OptionalDropDown` falls back
    // to an empty list.
    const { appData } = useStudio()
    // Matters only together with `isNewer`: the older editor passes false to `isShown` whatever
    // the flag says.
    const { listingCreationV3 } = useFeatureToggle().featureFlag ?? {}
    // The lease field follows the selected tenure directly. A new tenure is reported without
    // touching `unexpiredLeaseYear`, so hiding the field is not the same as clearing its value.
    return (
      <>
        <OptionalDropDown
          label={translate('other_details_tenure')}
          options={appData?.tenures}
          value={data.tenureCode}
          onChange={tenureCode => change({ tenureCode })}
        />
        {hasLease(data.tenureCode) ? (
          <NumberField
            label={translate('other_details_unexpired_lease_year')}
            value={data.unexpiredLeaseYear}
            onChange={unexpiredLeaseYear => change({ unexpiredLeaseYear })}
            maxLength={UNEXPIRED_LEASE_YEAR_MAX_LENGTH}
          />
        ) : null}
        <OptionalDropDown
          label={translate('other_details_title_type')}
          options={appData?.titleTypes}
          value={data.titleTypeCode}
          onChange={titleTypeCode => change({ titleTypeCode })}
        />
        <OptionalDropDown
          label={translate('other_details_land_title_type')}
          options={appData?.landTitleTypes}
          value={data.landTitleTypeCode}
          onChange={landTitleTypeCode => change({ landTitleTypeCode })}
        />
        {isShown('occupancy', isNewer && listingCreationV3) ? (
          <OptionalDropDown
            label={translate('other_details_occupancy_status')}
            options={appData?.occupancies}
            value={data.occupancyCode}
            onChange={occupancyCode => change({ occupancyCode })}
          />
        ) : null}
      </>
    )
  }
)
