/** What a phone is to fill in: Android takes its hint from the one, iOS from the other. */
export const addressHints = {
  line1: { autoComplete: 'street-address' },
  line2: { autoComplete: 'postal-address-extended', textContentType: 'streetAddressLine2' },
  city: { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  state: { autoComplete: 'postal-address-region', textContentType: 'addressState' },
  postalCode: { autoComplete: 'postal-code' },
} as const;
