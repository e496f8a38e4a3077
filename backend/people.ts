/** The customers of the demo: each shows one branch of the app. */
export interface Person {
  /** Letter under which the bench lists them. */
  key: string;
  /** What they show, for the bench. */
  about: string;
  id: string;
  username: string;
  email: string;
  password: string;
  status: 'ACTIVE' | 'SUSPENDED' | 'LOCKED_OUT';
  firstName: string;
  lastName: string;
  firstNameTh: string;
  lastNameTh: string;
  /** Empty: the service has no number that takes an SMS. */
  mobile: string;
  idType: 'thai' | 'passport';
  riskLevel: '' | '1' | '2' | '3' | '4' | '5';
  unitholderId: string;
  providentFund: boolean;
  /** Phones that were confirmed, by the id of their installation. `*` is any phone. */
  devices: string[];
  /** The key-value store that the app keeps for its customer. */
  storage: Record<string, string>;
}

const id = (letter: string) => `${letter.repeat(8)}-0000-4000-8000-${letter.repeat(12)}`;

const person = (
  letter: string,
  about: string,
  names: [first: string, last: string, firstTh: string, lastTh: string],
  more: Partial<Person> = {},
): Person => {
  const [firstName, lastName, firstNameTh, lastNameTh] = names;
  const email = `${firstName.toLowerCase()}@example.com`;
  return {
    key: letter.toUpperCase(),
    about,
    id: id(letter),
    username: email,
    email,
    password: 'Varnel2026',
    status: 'ACTIVE',
    firstName,
    lastName,
    firstNameTh,
    lastNameTh,
    mobile: '0812345678',
    idType: 'thai',
    riskLevel: '3',
    unitholderId: '',
    providentFund: false,
    devices: ['*'],
    storage: {},
    ...more,
  };
};

/** A fresh cast for each server. */
export const castOfPeople = (): Person[] => [
  person('a', 'Fund unitholder, risk level 3, two holdings', ['Mali', 'Srisuk', 'มะลิ', 'ศรีสุข'], {
    unitholderId: '1100254871',
  }),
  person('b', 'Provident-fund member only', ['Anan', 'Thongdee', 'อนันต์', 'ทองดี'], { providentFund: true }),
  person('c', 'Mutual funds and provident fund', ['Ploy', 'Rattana', 'พลอย', 'รัตนา'], {
    unitholderId: '1100300127',
    providentFund: true,
    riskLevel: '4',
  }),
  person(
    'd',
    'New user without risk level or account, on a phone not yet confirmed',
    ['Niran', 'Boonmee', 'นิรันดร์', 'บุญมี'],
    {
      riskLevel: '',
      devices: [],
    },
  ),
  person('e', 'Passport holder', ['Emma', 'Larsen', 'เอ็มม่า', 'ลาร์เซน'], {
    idType: 'passport',
    unitholderId: '1100411950',
  }),
  person('f', 'Customer of the earlier platform, risk profile expired', ['Somchai', 'Kittisak', 'สมชาย', 'กิตติศักดิ์'], {
    unitholderId: '1100098442',
    riskLevel: '2',
  }),
  person('0', 'No mobile number: new phones are confirmed by mail', ['Wanida', 'Chaiyo', 'วนิดา', 'ไชโย'], {
    key: 'G',
    mobile: '',
    devices: [],
  }),
  person('1', 'Suspended', ['Prasert', 'Meesuk', 'ประเสริฐ', 'มีสุข'], { key: 'H', status: 'SUSPENDED' }),
];
