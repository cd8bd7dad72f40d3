export const texts = { quarlo: 'Quarlo' }
