/** A face by its name for inputs, and by its weight for `AppText`. */
export const bold = { fontFamily: 'Lumaren-Bold', fontWeight: 'bold' } as const;
export const regular = { fontFamily: 'Lumaren-Regular' } as const;
