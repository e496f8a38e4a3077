import phone from '@/assets/pictures/notice-device';

export const fernlink = { phone };
