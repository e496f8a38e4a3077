import type {
  Address,
  BankDetails,
  CustomerDocument,
  FamilyMember,
  Occupation,
  PersonalDetails,
} from '@/services/types';
import { payload, signal, slice } from '../slice';

/** What the services hold about the customer. A section is absent until it has been loaded. */
export interface ProfileState {
  /** Kinds of the documents that are being uploaded. */
  loading: string[];
  disableLoaderProfile: boolean;
  documents: CustomerDocument[];
  preventSecondTimeModalLoad: boolean;
  errorMessage: string | null;
  mobile: string;
  ndidErrorCode?: string;
  personalDetails?: PersonalDetails;
  /** The same of a customer of the web platform. */
  personalDetailsFernlink?: PersonalDetails;
  residentialAddress?: Address;
  contactAddress?: Address;
  workplaceAddress?: Address;
  mailingAddress?: Address;
  occupationDetails?: Occupation;
  onboardingSurvey?: unknown;
  spouse?: FamilyMember;
  children?: { children: FamilyMember[] };
  businessTypesData?: unknown;
  bankDetails?: BankDetails;
  unitholderId?: string;
  zuzaziveUserCreatedAt?: string;
  /** Compare it as a number: 2 is approved, 6 a customer of the web platform whose data is incomplete. */
  statusCode?: string;
  lastLoad?: string;
}

const { reducer, on } = slice<ProfileState>({
  loading: [],
  disableLoaderProfile: false,
  documents: [],
  preventSecondTimeModalLoad: false,
  errorMessage: null,
  mobile: '',
});

export { reducer as profileReducer };

/** Codes that some services send as numbers are kept as text. */
const asText = (code?: string) => code && String(code);
const withTextCode = (person?: PersonalDetails) =>
  person?.identification
    ? { ...person, identification: { ...person.identification, typeCode: asText(person.identification.typeCode) } }
    : person;

type Section = { [Name in keyof ProfileState]-?: { name: Name; data: ProfileState[Name] } }[keyof ProfileState];

export const receiveData = on('RECEIVE_DATA', payload<Section>, (_, { payload: { name, data } }) => {
  switch (name) {
    case 'statusCode':
      return { statusCode: asText(data) };
    case 'personalDetails':
    case 'personalDetailsFernlink':
      return { [name]: withTextCode(data) };
    default:
      return { [name]: data };
  }
});

/** Loads every section again. After a signature the customer goes on from there. */
export const getProfileData = signal(
  'GET_PROFILE_DATA',
  (options?: { withDopaCheck?: boolean; fromSendSignature?: boolean; isSave?: boolean; handleReturn?: () => void }) =>
    payload(options),
);
