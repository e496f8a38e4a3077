import type {
  Address,
  BankDetails,
  CustomerProgress,
  CustomerRecord,
  Device,
  FamilyMember,
  Occupation,
  PersonalDetails,
  VerificationRecord,
} from '../src/services/types.ts';
import type { TaxRecord, TaxResidence } from '../src/shared/taxRecord.ts';
import type { Book } from './book.ts';
import type { Membership } from './pension.ts';

/** What a customer told when the account was opened, by the section of the customer service that keeps it. */
export interface Profile {
  personalDetails: PersonalDetails;
  residentialAddress: Address;
  contactAddress: Address;
  workplaceAddress: Address;
  mailingAddress: Address;
  occupationDetails: Occupation;
  onboardingSurvey: Record<string, 'Y' | 'N'>;
  spouse: FamilyMember;
  children: FamilyMember[];
  bankDetails: BankDetails;
}

/** One of the accounts that somebody holds in the earlier systems. */
export interface EarlierAccount {
  UnitholderId: string;
  UnitholderNo: string;
  UnitholderType: 'MF' | 'PVD';
  RiskLevel?: string;
}

/** What the earlier systems have of a customer who comes along. */
export interface Earlier {
  /** Their number there. The identity provider knows them by it for good. */
  no: string;
  /** Marks who brings accounts of mutual funds along. All others bring their provident fund alone. */
  type?: 'MF';
  accounts: EarlierAccount[];
  /** The papers in their record, by number; a passport with the birth date, since nobody else looks at it. */
  card?: string;
  passport?: { no: string; birthDate: string };
  /** What only they know of their account, as the app writes it. Whoever has none has nothing there to tell of. */
  answers?: readonly string[];
  /** Wrong sets of such answers in a row. */
  wrongSets?: number;
  /** The set that came last, by its name and what it said. */
  lastSet?: string;
  isConverted?: true;
  /** Where they were reached before the conversion: these systems learn of no change. */
  contacts?: Pick<Person, 'mobile' | 'email'>;
  /** Has proved who they are, for as long as the steps of the conversion take. */
  isProven?: true;
}

/** All that the services keep of one customer. */
export interface Person {
  /** One or two signs under which the bench lists them. */
  key: string;
  /** What they show, for the bench. */
  about: string;
  /** Empty: the sign-in is known, but no customer belongs to it. */
  id: string;
  username: string;
  email: string;
  password: string;
  passwordChangedAt?: number;
  /** Wrong passwords in a row, and until when too many of them lock the account. */
  wrongPasswords?: number;
  lockedUntil?: number;
  /** At the identity provider, which knows a new account once the link in its mail has been followed. */
  status: 'ACTIVE' | 'SUSPENDED' | 'LOCKED_OUT' | 'User not found';
  /** The link in the mail to a new account has been followed. */
  emailVerified: boolean;
  firstName: string;
  lastName: string;
  firstNameTh: string;
  lastNameTh: string;
  /** Empty: the service has no number that takes an SMS. */
  mobile: string;
  /** Takes its place once a code that was sent there has come back. */
  newMobile?: string;
  idType: 'thai' | 'passport';
  riskLevel: '' | '1' | '2' | '3' | '4' | '5';
  /** Only the web platform knows the level: the customer has been assessed there. */
  assessedOnPlatform?: true;
  unitholderId: string;
  /** What they hold and have ordered at the start. */
  book?: (person: Person) => Partial<Book>;
  providentFund: boolean;
  /** What they have there at the start. */
  membership?: () => Membership;
  /** Comes from the earlier systems. */
  earlier?: Earlier;
  /** By which the fund has let them join in the app. */
  employeeCode?: string;
  /** An account of mutual funds is listed that has no number yet. */
  isInvited?: true;
  /** The provident fund has never learnt their risk level. */
  lacksFundLevel?: true;
  /** The provident-fund service lets them in no more. */
  refusesToken?: true;
  /** Phones that were confirmed. The id `*` is any phone. */
  devices: Device[];
  /** The key-value store that the app keeps for its customer. */
  storage: Record<string, string>;
  /** What the app has reported of an application that waits for the company, the newest last. */
  reports?: string[];
  /** As the web platform knows them: it learns of nothing that the app changes. */
  onPlatform?: Person;
  /** The risk profile has run out. */
  isRiskExpired?: true;
  /** The only papers that came along with the account, by their numbers. Others have all of them on record. */
  papers?: readonly number[];
  /** What the customer service keeps beside the profile. */
  record: Omit<CustomerRecord, 'unitholderId' | 'risk'>;
  /** Empty until an account is opened. */
  profile: Partial<Profile>;
  /** None before the account opening begins. */
  progress?: CustomerProgress;
  verification?: VerificationRecord;
  /** The ID card that the registration office has found in order. */
  card?: { no: string; birthDate: string; firstName: string; lastName: string; title?: string };
  /** What an identity provider has told of them, as the app has logged it. */
  identityLog?: string;
  /** What the counter of a shop says of their identity, once they have chosen that way. */
  counter?: 'IS WAITING' | 'IS SUCCESS';
  /** Until when it keeps what it has read from their ID card. */
  counterRecordUntil?: number;
  /** What that counter scans, and until when. */
  counterCode?: { text: string; until: number };
  /** The answers to the consents as they stand now, by their type: "1" accepted, "2" declined. */
  consents: Record<string, string>;
  pdpa?: 'Y' | 'N';
  taxResidences: TaxResidence[];
  /** What they have certified in the app since. */
  taxRecord?: TaxRecord;
}
