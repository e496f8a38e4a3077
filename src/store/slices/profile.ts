import type {
  Address,
  BankDetails,
  CustomerDocument,
  ExistingProfile,
  FamilyMember,
  Occupation,
  PersonalDetails,
} from '@/services/types';
import { endWith, payload, signal, slice } from '../slice';

/** What the services hold about the customer. A section is absent until it has been loaded. */
export interface ProfileState {
  /** Kinds of the documents that are being uploaded. */
  loading: string[];
  disableLoaderProfile: boolean;
  /** What is still unknown is being asked for. */
  asksAgain?: boolean;
  /** What the profile pages show is being loaded anew. */
  reloads?: boolean;
  documents: CustomerDocument[];
  /** Until then nobody knows whether there are any. */
  hasDocuments?: true;
  preventSecondTimeModalLoad: boolean;
  errorMessage: string | null;
  mobile: string;
  ndidErrorCode?: string;
  personalDetails?: PersonalDetails;
  /** The same of a customer of the web platform. */
  personalDetailsFernlink?: PersonalDetails;
  /** All that the web platform knows of them: it learns of no correction. */
  onPlatform?: ExistingProfile;
  /** Whether everything could be read that an application goes on from. Undefined while it is being read. */
  isApplicationRead?: boolean;
  residentialAddress?: Address;
  contactAddress?: Address;
  workplaceAddress?: Address;
  mailingAddress?: Address;
  occupationDetails?: Occupation;
  onboardingSurvey?: Record<string, unknown>;
  spouse?: FamilyMember;
  children?: { children: FamilyMember[] };
  businessTypesData?: unknown;
  bankDetails?: BankDetails;
  /** Empty without an account. */
  unitholderId?: string;
  zuzaziveUserCreatedAt?: string;
  /** "2" is approved, "6" a customer of the web platform whose data is incomplete. Empty before the account opening. */
  statusCode?: string;
  lastLoad?: string;
}

const { reducer, on, set, fix } = slice<ProfileState>({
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

export const receiveMobile = set('RECEIVE_MOBILE', 'mobile');
export const receiveDocuments = on('RECEIVE_DOCUMENTS', payload<CustomerDocument[]>, (_, action) => ({
  documents: action.payload.map((each) => ({ ...each, typeCode: String(each.typeCode) })),
  hasDocuments: true,
}));
/** Marks the document as being uploaded, or takes the mark away. */
export const setLoaderProfile = on('SET_LOADER_PROFILE', payload<string>, ({ loading }, { payload: key }) => ({
  loading: loading.includes(key) ? loading.filter((each) => each !== key) : [...loading, key],
}));
export const cleanDocumentsLoading = fix('CLEAN_DOCUMENTS_LOADING', { loading: [] });
export const disableLoader = set('DISABLE_LOADER', 'disableLoaderProfile');
export const preventSecondTimeModalLoad = set('PREVENT_SECOND_TIME_MODAL_LOAD', 'preventSecondTimeModalLoad');
export const setErrorMessage = set('ERROR_MESSAGE', 'errorMessage');
export const setNdidErrorCode = set('NDID_ERROR_CODE', 'ndidErrorCode');
/** Despite its name it clears the code. */
export const getNdidErrorCode = () => setNdidErrorCode(undefined);

export interface ProfileOptions {
  /** Asks for the outcome of the check against the civil register. */
  withDopaCheck?: boolean;
  /** The application has just been signed: the customer goes on from there. */
  fromSendSignature?: boolean;
  /** It was saved for later. */
  isSave?: boolean;
}

/** Asks for all that pages have to know of the customer and nobody could say yet. */
export const askAgain = fix('ASK_AGAIN', { asksAgain: true });
export const askedAgain = fix('ASKED_AGAIN', { asksAgain: false });
endWith(askAgain, askedAgain);
/** Loads every section again. */
export const getProfileData = signal('GET_PROFILE_DATA', (options?: ProfileOptions) => payload(options));
export const getUpdateProfile = signal('GET_UPDATE_PROFILE');
export const getDocuments = signal('GET_DOCUMENTS');
/** Replaces one document: the picture stands under the code of its kind. */
export const editDocument = signal('EDIT_DOCUMENT', payload<Record<string, unknown>>);
/** One request that corrects an application, and what the profile holds once it is saved. */
export interface Correction {
  path: string;
  body: object;
  saved: Partial<ProfileState>;
}
/** Corrects an application that is in: each request goes out once the one before is saved. */
export const saveInOrder = signal('SAVE_IN_ORDER', payload<readonly Correction[]>);
/** The customer has seen the application as it is now. */
export const acknowledgeDetails = signal('ACKNOWLEDGE_DETAILS');
/** Reads how far an application has come, and every section of it. */
export const readApplication = fix('READ_APPLICATION', { isApplicationRead: undefined });
export const endReading = set('APPLICATION_READ', 'isApplicationRead');
endWith(readApplication, () => endReading(false));
export const getSavedDetailsForFernlink = signal('GET_SAVED_DEATILS_FOR_FERNLINK');
/** A request, despite its type: what the profile pages show is loaded anew, behind them. */
export const receiveProfileAndWorkplaceData = fix('RECEIVE_PROFILE_DATA', { reloads: true });
export const profileReloaded = fix('PROFILE_RELOADED', { reloads: false });
endWith(receiveProfileAndWorkplaceData, profileReloaded);
