import { tone } from '../theme';

const plum = '#4E4B79';

/** Banks and identity providers: the initials and colour of each, then the codes, ids and names it goes by. */
export const banks: readonly (readonly [initials: string, color: string, ...keys: string[]])[] = [
  [
    'BB',
    tone.deep,
    '002',
    'bankBangkokBank',
    'idp4',
    'C366AC66-B24A-4E3D-9C26-2C454B7DD16D',
    '41D9EF13-115D-47A2-81AA-E1DE1FFD654D',
  ],
  [
    'KB',
    tone.gainRead,
    '004',
    'bankKasikornthai',
    'idp3',
    '6DDF80BD-FCF8-45A6-AB5D-0AA27586501E',
    'E8AF34C5-A948-4F5C-AD71-998D097FFAAD',
  ],
  ['KT', plum, '006', 'bankKrungthaibank', 'idp2'],
  ['VU', tone.blue, '014', 'idp6', '7ED9E82B-CCC0-419E-B7F2-9008C9925534', '0F5A378A-FF19-4C00-A549-EA208A1C120A'],
  ['ME', plum, 'idp5'],
  ['M1', tone.grey, 'idp1', 'D1F1532B-19AF-4A88-86AC-79693EC158C1'],
  ['M2', tone.grey, '0408B855-ED60-4F3A-B972-C5D55B5B6B6F'],
  ['TO', tone.press, '5B0E2C1A-6D4F-4C0B-9A57-1F3E8D2B7C60', '9C7A1D54-2E8B-4F36-B0D1-6A5C3E9F8241'],
  ['TM', tone.gain, '3E118E73-6243-4E23-BE0D-5CF709B760A0'],
  ['KI', tone.press, '3687BF5E-B31B-4FDE-8F5A-DFC15CC6FC27', 'D3443131-514B-427F-98B7-B772691D8DD9'],
  ['KS', tone.deep, 'DC9E1ACB-D450-438F-9558-FE7672F3F3EB', 'B6586FFF-1D30-4C50-AA9C-D1C7565C2B5A'],
  ['ID', tone.gain, 'B9F384A9-E06D-4AAD-8B1A-EFBDB564E161', '99219B66-CD00-43F8-B061-2F605CF6DF2A'],
  ['ID', tone.night, '6804AF2A-10F9-448B-91D7-3D53FD4D5C8C', 'C404EFA8-A245-42A9-A8B6-2BBF1BCC9906'],
  ['TT', tone.blue, '771C7E10-0CA6-4CE5-9F95-B91DDCC22000'],
  ['BA', tone.gainRead, '1FE5750E-6A77-492E-A792-A7E9DF73C96D'],
  ['AI', tone.night, '1676B7D4-A03B-4383-8DE7-059647417430'],
];
