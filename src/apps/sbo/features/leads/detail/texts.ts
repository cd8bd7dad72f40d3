export const texts = { lead_management_lead_details: 'Lead details' }
