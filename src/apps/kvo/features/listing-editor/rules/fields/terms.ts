import { FieldName } from '@core/database/FieldName'
import { Countries, type Country } from '../../../../base/constants/build'
import { SerializerType as As } from '../../record/SerializerType'
import { FieldTypes } from '../FieldTypes'
import { ReferenceDataCodeType as From } from '../kinds'
import { type FieldTemplates, optionsFrom, storedAt } from './FieldTemplate'

/** Fields for listing type, price and availability. */
export const terms = (market: Country): FieldTemplates => ({
  listingType: {
    id: FieldName.ListingTypeCode,
    type: FieldTypes.RadioGroup,
    ...storedAt(market === Countries.Th ? As.ListingTypeTh : As.ListingType, '$.typeCode'),
    ...optionsFrom('listingTypes', From.CommercialListingType, '$.property.typeGroup'),
    validations: ['required', 'option']
  },
  priceGroup: {
    id: FieldName.PriceValue,
    type: FieldTypes.SideBySide,
    attributes: ['required_mark'],
    children: {
      price: {
        type: FieldTypes.NumberTextField,
        ...storedAt(As.Price, '$.price.value'),
        validations: ['required', 'price_min'],
        attributes: ['with_price']
      },
      priceType: {
        type: FieldTypes.SlideUpDropdown,
        ...storedAt(As.PriceType, '$.price.type'),
        ...optionsFrom('priceTypes')
      }
    }
  },
  maintenanceFee: {
    id: FieldName.PriceMaintenanceFee,
    type: FieldTypes.NumberTextField,
    ...storedAt(As.FieldNumericSerializerType, '$.propertyUnit.maintenanceFee'),
    attributes: ['with_maintenance']
  },
  availability: {
    id: FieldName.DatesAvailable,
    type: FieldTypes.Radio,
    ...storedAt(As.AvailabilityStatus, '$.dates.available'),
    ...optionsFrom('availability', From.Blank)
  },
  availableDate: {
    id: FieldName.DatesAvailable,
    type: FieldTypes.DatePicker,
    ...storedAt(As.DateSerializerType, '$.dates.available'),
    attributes: ['available_later']
  },
  auctionDate: {
    id: FieldName.AuctionListing,
    type: FieldTypes.DatePicker,
    ...storedAt(As.Day, '$.dates.auction'),
    validations: ['auction_over']
  },
  leaseTerm: {
    id: FieldName.LeaseCode,
    type: FieldTypes.SlideUpDropdown,
    ...storedAt(As.LeaseTerm, '$.leaseTermCode'),
    ...optionsFrom('leaseTerms')
  }
})

/** Fields for the contact person, and for the agent's own reference. */
export const contacts = (market: Country): FieldTemplates => {
  const isSingapore = market === Countries.Sg
  return {
    cobroke: { id: FieldName.Cobroke, type: FieldTypes.Checkbox, ...storedAt(As.FieldSerializerType, '$.cobroke') },
    listerName: {
      id: FieldName.ListerName,
      type: FieldTypes.Text,
      ...storedAt(As.FieldSerializerType, isSingapore ? '$.agent.alternativeAgent' : '$.lister.name')
    },
    listerMobile: {
      id: FieldName.ListerMobile,
      type: FieldTypes.Text,
      ...storedAt(As.Phone, '$.lister.mobile'),
      validations: ['phone']
    },
    listerPhone: {
      id: FieldName.ListerPhone,
      type: FieldTypes.Text,
      ...storedAt(As.Phone, '$.lister.phone'),
      validations: ['phone']
    },
    listerEmail: {
      id: FieldName.ListerEmail,
      type: FieldTypes.Text,
      ...storedAt(As.Emails, isSingapore ? '$.agent.alternativeEmail' : '$.lister.email'),
      validations: ['email']
    },
    listerLicence: {
      id: FieldName.ListerLicense,
      type: FieldTypes.Text,
      ...storedAt(As.FieldSerializerType, '$.agent.alternativeCeaRegistrationNo')
    },
    listerLine: {
      id: FieldName.ListerLineId,
      type: FieldTypes.Text,
      ...storedAt(As.FieldSerializerType, '$.lister.line')
    },
    referenceNumber: {
      id: FieldName.ReferenceNumber,
      type: FieldTypes.Text,
      ...storedAt(As.FieldSerializerType, '$.referenceNumber')
    },
    referenceNote: {
      id: FieldName.ReferenceNote,
      type: FieldTypes.Multiline,
      ...storedAt(As.FieldSerializerType, '$.referenceNote'),
      validations: ['required']
    }
  }
}
