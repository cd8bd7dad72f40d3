import dayjs from 'dayjs'
import { DateFormatter } from '../../../base/formats/DateFormatter'
import { translate } from '../../../base/texts/translate'
import { CalendarPicker } from '../../../kit/form/CalendarPicker'
import { AREA_MAX_LENGTH } from '../../../stores/listing-creation/constants'
import { useStudio } from '../../../stores/studio/useStudio'
import { BumiLotSelection } from './BumiLotSelection'
import { detailsPart } from './detailsPart'
import { NumberField } from './NumberField'
import { OptionalDropDown } from './OptionalDropDown'

export const AdditionalDetailSection = detailsPart(
  ['availableDate', 'directionCode', 'maintenanceFee', 'isBumiLot'],
  function AdditionalDetailSection({ form: { data, change } }) {
    const { appData } = useStudio()
    return (
      <>
        <CalendarPicker
          title={translate('other_details_availability_date')}
          currentDate={data.availableDate ? dayjs(data.availableDate).toDate() : null}
          onDateSelected={date => change({ availableDate: DateFormatter.formatDateForTollick(date) })}
          onPressClearIcon={() => change({ availableDate: null })}
        />
        <OptionalDropDown
          label={translate('additional_details_direction')}
          options={appData?.propertyDirections}
          value={data.directionCode}
          onChange={directionCode => change({ directionCode })}
        />
        <NumberField
          hasFraction
          label={translate('maintenance_fee')}
          value={data.maintenanceFee}
          onChange={maintenanceFee => change({ maintenanceFee })}
          maxLength={AREA_MAX_LENGTH}
        />
        <BumiLotSelection value={data.isBumiLot} onChange={isBumiLot => change({ isBumiLot })} />
      </>
    )
  }
)
