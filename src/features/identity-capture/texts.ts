export const turnCamera = { english: 'Switch camera', thai: 'สลับกล้อง' };
