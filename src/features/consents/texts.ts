export const accept = { english: 'Accept', thai: 'ยอมรับ' };
export const agree = { english: 'Consent', thai: 'ยินยอม' };
export const decline = { english: 'Decline', thai: 'ไม่ยินยอม' };
