/**
 * The old and the new password of a customer who is changing it. They live nowhere else, and no longer than the first page
 * of the change.
 */
export const journey: { oldPassword: string; newPassword: string } = { oldPassword: '', newPassword: '' };

export const endJourney = () => void Object.assign(journey, { oldPassword: '', newPassword: '' });
