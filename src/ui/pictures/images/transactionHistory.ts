/*
 * Offers the empty notice as `emptyState` among the shared pictures.
 */
import emptyState from '@/assets/pictures/notice-empty';

export const transactionHistory = { emptyState };
