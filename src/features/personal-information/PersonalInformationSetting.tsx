import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go } from '@/navigation/go';
import type { RouteName } from '@/navigation/pages';
import { emptyAddress } from '@/shared/addresses';
import type { TextEntry } from '@/shared/language';
import { hasWorkplace } from '@/shared/occupation';
import { applicationSections as titles } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import type { RootState } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import {
  acknowledgeDetails,
  getDocuments,
  type ProfileState,
  receiveProfileAndWorkplaceData,
} from '@/store/slices/profile';
import { requestOnBoarding } from '@/store/slices/reference';
import { useUnknown } from '@/ui/account/useUnknown';
import { Carousel } from '@/ui/Carousel';
import { ReviewCard, type ReviewRow } from '@/ui/kyc/ReviewCard';
import { useIsForeigner } from '@/ui/kyc/useIsForeigner';
import { useProfileSections } from '@/ui/kyc/useProfileSections';
import { useReviewRows } from '@/ui/kyc/useReviewRows';
import { MenuPage } from '@/ui/MenuPage';
import { PhotoBox } from '@/ui/pictures/PhotoBox';
import { SwitchButton } from '@/ui/Segmented';
import { Skeleton } from '@/ui/Skeleton';
import { size, widthPercentageToDP } from '@/ui/theme';
import { cardPlace, DocumentCards } from './DocumentCards';

const texts = textTable({
  title: ['Personal Information', 'ข้อมูลบัญชี'],
  detail: ['Detail', 'รายละเอียด'],
  document: ['Document', 'เอกสาร'],
  notLoaded: [
    'Some of your details have not been loaded yet. Please try again in a moment.',
    'ข้อมูลบางส่วนของท่านยังโหลดไม่เสร็จ กรุณาลองใหม่ในอีกสักครู่',
  ],
});

type Shown = 'detail' | 'document';
type Section = keyof ProfileState;
/** Every application has them. */
const always: readonly Section[] = [
  'personalDetails',
  'residentialAddress',
  'contactAddress',
  'occupationDetails',
  'mailingAddress',
  'bankDetails',
];
/** What can't be read is unknown, not empty: a spouse and a workplace as well, of those who have them. */
function missingSections(profile: ProfileState) {
  const { personalDetails, occupationDetails } = profile;
  const occupation = { code: occupationDetails?.occupationCode, value: '' };
  const some: readonly (Section | false)[] = [
    personalDetails?.maritalStatusCode === 'M' && 'spouse',
    hasWorkplace({ occupation }) && 'workplaceAddress',
  ];
  return [...always, ...some].filter((name) => name && !profile[name]);
}
const areKnown = [({ profileReducer }: RootState) => missingSections(profileReducer).length === 0 || undefined];
const reload = [receiveProfileAndWorkplaceData, ({ profileReducer }: RootState) => profileReducer.reloads] as const;

interface Card {
  title: TextEntry;
  rows: readonly ReviewRow[];
  page: RouteName;
  image?: string;
  /** What its step sends, its own section first. */
  sends: readonly Section[];
}

/** All that the customer has sent in with an application, and the ways to correct it. */
export default function PersonalInformationSetting() {
  const t = useText();
  const dispatch = useAppDispatch();
  const [view, setView] = useState<Shown>('detail');
  const profile = useAppSelector(({ profileReducer }) => profileReducer);
  const typed = useAppSelector(({ form }) => form['Personal Details']?.values);
  const sections = useProfileSections();
  const rowsOf = useReviewRows('-');
  const isForeigner = useIsForeigner();
  const unknown = useUnknown(areKnown, { small: true, skeleton: <Skeleton rows={3} />, request: reload });
  useEffect(() => {
    for (const ask of [getDocuments(), requestOnBoarding(), acknowledgeDetails()]) dispatch(ask);
  }, [dispatch]);

  const details = {
    ...sections.details,
    firstNameTh: String(typed?.firstNameTh || sections.details.firstNameTh),
    lastNameTh: String(typed?.lastNameTh || sections.details.lastNameTh),
    typeId: isForeigner ? '2' : '1',
  };
  const { workplace } = sections;
  const worksSomewhere = workplace.name || workplace.address.address1;
  const cards: Card[] = [
    {
      title: titles.details,
      rows: rowsOf.details(details),
      page: 'EditProfileStep_1',
      sends: ['personalDetails', 'spouse', ...(isForeigner ? (['residentialAddress', 'contactAddress'] as const) : [])],
    },
    { title: titles.spouse, rows: rowsOf.spouse(sections.spouse), page: 'EditProfileStep_2', sends: ['spouse'] },
    {
      title: isForeigner ? titles.passportAddress : titles.card,
      rows: rowsOf.address(sections.card),
      page: 'EditProfileStep_3',
      sends: ['residentialAddress', 'contactAddress', 'mailingAddress'],
    },
    {
      title: titles.home,
      rows: rowsOf.address(sections.home),
      page: 'EditProfileStep_4',
      sends: ['contactAddress', 'mailingAddress'],
    },
    {
      title: titles.occupation,
      rows: rowsOf.occupation(sections.occupation),
      page: 'EditProfileStep_5',
      sends: ['occupationDetails', 'workplaceAddress', 'mailingAddress'],
    },
    {
      title: titles.workplace,
      rows: rowsOf.workplace(workplace.name, worksSomewhere ? workplace.address : emptyAddress),
      page: 'EditProfileStep_6',
      sends: ['workplaceAddress', 'mailingAddress'],
    },
    { title: titles.mail, rows: rowsOf.address(sections.mail), page: 'EditProfileStep_7', sends: ['mailingAddress'] },
    {
      title: titles.account,
      rows: rowsOf.account(sections.account),
      page: 'EditProfileStep_8',
      sends: ['bankDetails', 'documents'],
      image: profile.documents.find(({ typeCode }) => typeCode === '4')?.url,
    },
  ];
  const missing = [...missingSections(profile), !profile.hasDocuments && 'documents'];
  const isMissing = (name?: Section) => missing.some((each) => each === name);
  const edit = ({ page, sends }: Card) => {
    if (!sends.some(isMissing)) return go(page, { message: 'editing' });
    dispatch(showAlert(t(texts.notLoaded)));
    dispatch(receiveProfileAndWorkplaceData());
    if (isMissing('documents')) dispatch(getDocuments());
  };
  const draw = (card: Card) => (
    <ReviewCard title={card.title} rows={isMissing(card.sends[0]) ? [] : card.rows} onEdit={() => edit(card)}>
      {isMissing(card.sends[0]) && unknown}
      {card.image && (
        <PhotoBox
          image={card.image}
          editMode={false}
          onCameraPress={none}
          onUploadPress={none}
          containerStyle={styles.picture}
          textContainer={styles.caption}
        >
          {t(titles.bankBook)}
        </PhotoBox>
      )}
    </ReviewCard>
  );
  return (
    <MenuPage title={t(texts.title)} onLeave={() => go('Profile')} side={8}>
      <SwitchButton<Shown>
        label={t(texts.title)}
        labels={{ detail: t(texts.detail), document: t(texts.document) }}
        detailsSelected={view === 'detail'}
        onPress={setView}
        style={styles.views}
      />
      <View style={styles.cards}>
        {view === 'detail' ? (
          <Carousel ends neighbours onBlue {...cardPlace} items={cards} renderItem={draw} />
        ) : (
          <DocumentCards isForeigner={isForeigner} />
        )}
      </View>
    </MenuPage>
  );
}

const none = () => {};
const side = widthPercentageToDP(8);
const styles = StyleSheet.create({
  views: { marginVertical: size(16) },
  cards: { marginHorizontal: -side },
  picture: { marginTop: size(16), marginBottom: 0, padding: 0 },
  caption: { marginBottom: size(8) },
});
