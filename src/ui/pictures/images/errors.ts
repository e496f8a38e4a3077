import internetLost from '@/assets/pictures/notice-offline';
import generic from '@/assets/pictures/notice-warning';

export const errors = { generic, internetLost };
