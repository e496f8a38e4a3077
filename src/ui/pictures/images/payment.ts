/*
 * Puts the success notice under the `payment` key of the shared pictures.
 */
import success from '@/assets/pictures/notice-success';

export const payment = { success };
