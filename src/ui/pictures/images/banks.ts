import { BankMark } from '../../bank/BankMark';
import { banks as marks } from '../../bank/banks';
import { PayButton } from '../../bank/PayButton';
import { Icon } from '../../Icon';
import { tone } from '../../theme';
import { type Descriptor, show } from '../Picture';

const vud = show(PayButton, { of: 'vud' });
const kasikorn = show(PayButton, { of: 'kasikorn' });

/** The buttons speak the chosen language by themselves: both names of a button mean the same. */
export const banks = {
  bankVud: vud,
  bankVudEng: vud,
  bankKasikornthai: kasikorn,
  bankKasikornthaiEng: kasikorn,
  bankBangkokBank: show(PayButton, { of: 'bangkok' }),
  bankKrungthaibank: show(PayButton, { of: 'krungthai' }),
  thaiqrpayment: show(PayButton, { of: 'thaiQr' }),
};

/** Marks by bank code, provider id or name. */
export const banksLogo: Readonly<Record<string, Descriptor>> = {
  ...Object.fromEntries(
    marks.flatMap(([, , ...keys]) => {
      const mark = show(BankMark, { of: keys[0] as string });
      return keys.map((key) => [key, mark]);
    }),
  ),
  ats: show(Icon, { name: 'debit', color: tone.blue }),
  Qr: show(Icon, { name: 'qr', color: tone.blue }),
  vudbank: vud,
};
