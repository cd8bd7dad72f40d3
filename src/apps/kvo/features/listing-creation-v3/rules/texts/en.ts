/** Validation errors by rule. Some fields have their own text for a rule. */
export const en = {
  'error.required': 'Please fill this in.',
  'error.type': 'Please check this answer.',
  'error.regex': 'Please check this answer.',
  'error.min': '{field} must be {value} or more.',
  'error.max': '{field} must be {value} or less.',
  'error.minWords': 'Write at least {value} words.',

  'custom_error.listing.data.agent.alternativeCeaRegistrationNo.required': 'Enter the CEA registration number.',
  'custom_error.listing.data.agent.alternativeCeaRegistrationNo.fetch': 'Verify this number before you continue.',
  'custom_error.listing.data.agent.alternativeCeaRegistrationNo.max': 'Use at most {value} characters.',
  'custom_error.listing.data.agent.alternativeAgent.max': 'Use at most {value} characters.',
  'custom_error.listing.data.agent.alternativeEmail.regex':
    'Enter an email address. Separate several with commas, without spaces.',
  'custom_error.listing.data.agent.alternativeEmail.max': 'Use at most {value} characters.',

  'custom_error.listing.data.property.name.max': 'Use at most {value} characters.',
  'custom_error.listing.data.location.postalCode.regex': 'A postal code has six digits.',
  'custom_error.listing.data.location.streetName1.max': 'Use at most {value} characters.',
  'custom_error.listing.data.sizes.floorArea.0.min': 'The floor area must be {value} sqft or more.',
  'custom_error.listing.data.propertyUnit.parkingFees.max': 'Use at most {value} characters.',
  'custom_error.listing.data.price.value.min': 'For this type and size, enter S$ {value} or more.',
  'custom_error.listing.data.localizedHeadline.min': 'Write at least {value} characters.',
  'custom_error.listing.data.localizedHeadline.max': 'Use at most {value} characters.'
} as const
