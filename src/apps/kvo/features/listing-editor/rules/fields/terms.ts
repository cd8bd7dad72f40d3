import { FieldName } from '@core/database/FieldName'
import { Countries, type Country } from '../../../../base/constants/build'
import { SerializerType as As } from '../../record/SerializerType'
import { FieldTypes } from '../FieldTypes'
import { ReferenceDataCodeType as From } from '../kinds'
import { at, choice, type FieldTemplates } from './FieldTemplate'

/** Fields for listing type, price and availability. */
export const terms = (market: Country): FieldTemplates => ({
  listingType: {
    id: FieldName.ListingTypeCode,
    type: FieldTypes.RadioGroup,
    ...at(market === Countries.Th ? As.ListingTypeTh : As.ListingType, '$.typeCode'),
    ...choice('listingTypes', From.CommercialListingType, '$.property.typeGroup'),
    validations: ['required', 'option']
  },
  priceGroup: {
    id: FieldName.PriceValue,
    type: FieldTypes.SideBySide,
    attributes: ['required_mark'],
    children: {
      price: {
        type: FieldTypes.NumberTextField,
        ...at(As.Price, '$.price.value'),
        validations: ['required', 'price_min'],
        attributes: ['priced']
      },
      priceType: {
        type: FieldTypes.SlideUpDropdown,
        ...at(As.PriceType, '$.price.type'),
        ...choice('priceTypes')
      }
    }
  },
  maintenanceFee: {
    id: FieldName.PriceMaintenanceFee,
    type: FieldTypes.NumberTextField,
    ...at(As.FieldNumericSerializerType, '$.propertyUnit.maintenanceFee'),
    attributes: ['with_maintenance']
  },
  availability: {
    id: FieldName.DatesAvailable,
    type: FieldTypes.Radio,
    ...at(As.AvailabilityStatus, '$.dates.available'),
    ...choice('availability', From.Blank)
  },
  availableDate: {
    id: FieldName.DatesAvailable,
    type: FieldTypes.DatePicker,
    ...at(As.DateSerializerType, '$.dates.available'),
    attributes: ['available_later']
  },
  auctionDate: {
    id: FieldName.AuctionListing,
    type: FieldTypes.DatePicker,
    ...at(As.Day, '$.dates.auction'),
    validations: ['auction_over']
  },
  leaseTerm: {
    id: FieldName.LeaseCode,
    type: FieldTypes.SlideUpDropdown,
    ...at(As.LeaseTerm, '$.leaseTermCode'),
    ...choice('leaseTerms')
  }
})

/** Fields for the contact person, and for the agent's own reference. */
export const contacts = (market: Country): FieldTemplates => {
  const isSingapore = market === Countries.Sg
  return {
    cobroke: { id: FieldName.Cobroke, type: FieldTypes.Checkbox, ...at(As.FieldSerializerType, '$.cobroke') },
    listerName: {
      id: FieldName.ListerName,
      type: FieldTypes.Text,
      ...at(As.FieldSerializerType, isSingapore ? '$.agent.alternativeAgent' : '$.lister.name')
    },
    listerMobile: {
      id: FieldName.ListerMobile,
      type: FieldTypes.Text,
      ...at(As.Phone, '$.lister.mobile'),
      validations: ['phone']
    },
    listerPhone: {
      id: FieldName.ListerPhone,
      type: FieldTypes.Text,
      ...at(As.Phone, '$.lister.phone'),
      validations: ['phone']
    },
    listerEmail: {
      id: FieldName.ListerEmail,
      type: FieldTypes.Text,
      ...at(As.Emails, isSingapore ? '$.agent.alternativeEmail' : '$.lister.email'),
      validations: ['email']
    },
    listerLicence: {
      id: FieldName.ListerLicense,
      type: FieldTypes.Text,
      ...at(As.FieldSerializerType, '$.agent.alternativeCeaRegistrationNo')
    },
    listerLine: { id: FieldName.ListerLineId, type: FieldTypes.Text, ...at(As.FieldSerializerType, '$.lister.line') },
    referenceNumber: {
      id: FieldName.ReferenceNumber,
      type: FieldTypes.Text,
      ...at(As.FieldSerializerType, '$.referenceNumber')
    },
    referenceNote: {
      id: FieldName.ReferenceNote,
      type: FieldTypes.Multiline,
      ...at(As.FieldSerializerType, '$.referenceNote'),
      validations: ['required']
    }
  }
}
