import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { go, push, removeBelow } from '@/navigation/go';
import type { PageProps, RouteName } from '@/navigation/pages';
import { type PictureKey, storePicture } from '@/services/account-opening/applicationPictures';
import { storeBankBook } from '@/services/account-opening/bankRecord';
import { waysToPicture } from '@/services/account-opening/documentPictures';
import { kycRecords } from '@/services/account-opening/kycRecords';
import { noteReview } from '@/services/account-opening/wayToReview';
import type { EarlierAccount } from '@/services/conversion/conversion';
import type { TextEntry } from '@/shared/language';
import { applicationSections as titles } from '@/shared/texts/profile';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { isForeignApplicant } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { loadDocument, scrollDown, sendBankDetails, sendReview, toggleLoader } from '@/store/slices/onboarding';
import { getDocuments, getSavedDetailsForFernlink } from '@/store/slices/profile';
import { AppText } from '@/ui/AppText';
import { wordsOf } from '@/ui/account/accountWords';
import { chosenOf } from '@/ui/account/chosenAccounts';
import { Carousel } from '@/ui/Carousel';
import { Checkbox } from '@/ui/Checkbox';
import { evenLines } from '@/ui/evenLines';
import { KycStep, NextStep } from '@/ui/kyc/KycStep';
import { ReviewCard, ReviewPicture, type ReviewRow, reviewWidth } from '@/ui/kyc/ReviewCard';
import { useReviewRows } from '@/ui/kyc/useReviewRows';
import { SwitchButton } from '@/ui/Segmented';
import { size, tone, widthPercentageToDP } from '@/ui/theme';
import { type Application, reviewedApplication } from './reviewedApplication';
import { unfinishedStep } from './unfinishedStep';

const texts = textTable({
  title: ['Please confirm all your details before submitting', 'สรุปข้อมูลและยืนยัน'],
  lead: ['Lastly, please confirm all your details before submitting', 'กรุณายืนยันรายละเอียดของท่านทั้งหมด'],
  agree: ['I agree to terms and conditions.', 'ข้าพเจ้ายอมรับเงื่อนไขข้อตกลง'],
  missing: ['Please agree to the terms and conditions', 'กรุณายอมรับเงื่อนไขข้อตกลง'],
  submit: ['Submit', 'ตกลง'],
  incomplete: ['Something is still missing. Please fill it in here.', 'ข้อมูลยังไม่ครบถ้วน กรุณากรอกข้อมูลที่ขาดในหน้านี้'],
  shown: ['Your details', 'ข้อมูลของท่าน'],
  own: ['Personal Details', 'ข้อมูลส่วนตัว'],
  mail: ['Mailing address', 'ที่อยู่ในการจัดส่งเอกสาร'],
});

/** Where each section was filled in, and the step before this one. */
const steps = {
  details: 'NDID_Personal_Details',
  addresses: 'PersonalAdd',
  work: 'PersonalOcc',
  mail: 'PersonalAddforDoc',
  before: 'UploadBankDetails',
} as const;
const stepsOfConversion = {
  details: 'Converted_step_1',
  addresses: 'Converted_step_2',
  work: 'Converted_step_3',
  mail: 'Converted_step_4_change_all',
  before: 'Converted_step_6',
} as const;

const [taps, section] = ['step 7 confirm info', 'all details'];
const records = kycRecords({
  taps,
  shop: 'seven eleven step 7 confirm info',
  other: 'ndid step 7 all details',
  foreigner: 'foreigner step 7 all details',
  section,
});
const ofConversion = kycRecords({
  taps,
  leaves: `ndid ${taps}`,
  shop: 'seven eleven step 7 all details',
  section,
});

interface CardProps {
  title: TextEntry;
  of?: ReturnType<typeof wordsOf>;
  rows?: readonly ReviewRow[];
  onEdit?: () => void;
  image?: string;
  ways?: ReturnType<typeof waysToPicture>;
}

interface ConsentProps {
  /** What the page was opened with last. */
  asked?: { handleReturn?: boolean };
  onSubmit: () => void;
}

function Consent({ asked, onSubmit }: ConsentProps) {
  const t = useText();
  const [agrees, setAgrees] = useState(false);
  // Details that differ from the official records are looked at again, and agreed to again.
  useEffect(() => {
    if (asked?.handleReturn) setAgrees(false);
  }, [asked]);
  const agree = (agreed: boolean) => {
    records.entered('agree to terms and conditions', agreed, { type: 'checkbox' });
    setAgrees(agreed);
  };
  return (
    <View style={styles.consent}>
      <AppText type="t14" style={styles.lead}>
        {evenLines(t(texts.lead))}
      </AppText>
      <Checkbox onBlue checked={agrees} onChange={agree}>
        {t(texts.agree)}
      </Checkbox>
      <NextStep content={texts.submit} missing={agrees ? undefined : texts.missing} onPress={onSubmit} />
    </View>
  );
}

/**
 * Step 7: all that was filled in, to be read once more before it is handed in. Customers of the earlier systems have their
 * bank account there, and see where the mail of each account goes.
 */
export default function AllDetails({
  route: { params },
}: PageProps<{ message: string; type: string; handleReturn: boolean }>) {
  const dispatch = useAppDispatch();
  const isFromPlatform = useAppSelector(({ auth }) => auth.fromFernlink);
  const isForeigner = useAppSelector(isForeignApplicant);
  const { key, name } = useRoute();
  const converts = name === 'Converted_step_7';
  const pages = converts ? stepsOfConversion : steps;
  const t = useText();
  const accounts = useAppSelector(chosenOf);
  const [showsMail, setShowsMail] = useState(false);
  const rowsOf = useReviewRows();
  const [application, setApplication] = useState<Application>();

  // The company's pictures have an address that opens them for a while only.
  const documents = useAppSelector(({ profileReducer }) => profileReducer.documents);
  useEffect(() => {
    if (documents.length > 0) reviewedApplication().then(setApplication);
  }, [documents]);
  const read = useCallback(() => {
    reviewedApplication().then(setApplication);
    noteReview();
  }, []);
  useFocusEffect(
    useCallback(() => {
      read();
      dispatch(getDocuments());
      dispatch(scrollDown(true));
      if (!isFromPlatform) return;
      dispatch(toggleLoader(true));
      dispatch(getSavedDetailsForFernlink());
    }, [dispatch, read, isFromPlatform]),
  );

  /** Opens a step once more. It, and those before it, begin with what the review shows. */
  const reopen = (page: RouteName) => {
    removeBelow(key);
    push(page, { message: 'editing', type: '' });
  };
  const edit = (page: RouteName, reported: string) => {
    records.pressed('edit', { location: reported });
    reopen(page);
  };
  const waysTo = (keep: (uri: string) => Promise<unknown>) => {
    const ways = waysToPicture((uri) => keep(uri).then(read));
    const record = (element: string) =>
      records.pressed(element, { location: 'picture book bank card', type: 'ghost btn' });
    return {
      onCameraPress() {
        record('camera');
        ways.onCameraPress();
      },
      async onUploadPress() {
        record('upload');
        await ways.onUploadPress();
      },
    };
  };
  const replaceBankBook = async (uri: string) => {
    dispatch(loadDocument({ bankBook: await storeBankBook(uri) }));
  };

  const mailCard = (mail: NonNullable<Application['mail']>, account?: EarlierAccount): CardProps => ({
    title: titles.mail,
    of: account && wordsOf(account, t),
    rows: account ? rowsOf.mailOfAccount(mail) : rowsOf.address(mail),
    onEdit: () => edit(pages.mail, 'mailing address info card'),
  });
  const cards = ({ details, spouse, card, home, occupation, workplace, mail, account, ...pictures }: Application) => {
    const list: (CardProps | false | undefined)[] = [
      details && {
        title: titles.details,
        rows: rowsOf.details(details),
        onEdit: () => edit(pages.details, 'personal information card'),
      },
      spouse && { title: titles.spouse, rows: rowsOf.spouse(spouse) },
      card && {
        title: isForeigner ? titles.passportAddress : titles.card,
        rows: rowsOf.address(card),
        onEdit: () => edit(pages.addresses, 'id card address card'),
      },
      home && {
        title: titles.home,
        rows: rowsOf.address(home),
        onEdit: () => edit(pages.addresses, 'current address card'),
      },
      occupation && {
        title: titles.occupation,
        rows: rowsOf.occupation(occupation),
        onEdit: () => edit(pages.work, 'occupation info card'),
      },
      workplace && {
        title: titles.workplace,
        rows: rowsOf.workplace(workplace.name, workplace.address),
        onEdit: () => edit(pages.work, 'workplace info card'),
      },
      !converts && mail && mailCard(mail),
      account && {
        title: titles.account,
        rows: rowsOf.account(account),
        onEdit: () => edit('UploadBankDetails', 'book bank info card'),
      },
      account && { title: titles.bankBook, image: account.bank_details, ways: waysTo(replaceBankBook) },
    ];
    const picture = (key: PictureKey & keyof typeof pictures, title: TextEntry, isFixed?: boolean) => {
      const image = pictures[key];
      if (image) list.push({ title, image, ways: isFixed ? undefined : waysTo((uri) => storePicture(key, uri)) });
    };
    picture('imageUri_passport', titles.passport);
    picture('imageUri_front', titles.idCard);
    picture('imageUri_back', titles.idCard, !converts);
    picture('imageUri_selfie', isForeigner ? titles.passportSelfie : titles.selfie);
    return list.filter((each) => !!each);
  };

  const mailCards = ({ mail }: Application) => (mail ? accounts.map((account) => mailCard(mail, account)) : []);

  const leave = () => {
    (converts ? ofConversion : records).left();
    go(pages.before, { message: 'go back', type: '' });
  };
  const submit = async () => {
    if (!application) return;
    records.pressed('submit');
    if (converts) return void dispatch(sendReview({ selfie: application.imageUri_selfie ?? '' }));
    const step = await unfinishedStep(application);
    if (step) {
      dispatch(showAlert({ type: 'warn', title: '', message: t(texts.incomplete) }));
      return reopen(step);
    }
    const { bank_details = '', ...form } = application.account ?? {};
    dispatch(sendBankDetails({ form, document: bank_details }, 'step_7'));
  };
  return (
    <KycStep step={7} title={texts.title} records={converts ? ofConversion : records} onLeave={leave} wide>
      {application && (
        <>
          {converts && (
            <SwitchButton
              onBlue
              even={false}
              label={t(texts.shown)}
              labels={{ own: t(texts.own), mail: t(texts.mail) }}
              detailsSelected={!showsMail}
              onPress={(kind) => setShowsMail(kind === 'mail')}
              style={styles.tabs}
            />
          )}
          <Carousel
            key={String(showsMail)}
            ends
            neighbours
            onBlue
            start={side}
            items={showsMail ? mailCards(application) : cards(application)}
            width={reviewWidth}
            renderItem={draw}
          />
          <Consent asked={params} onSubmit={submit} />
        </>
      )}
    </KycStep>
  );
}

const draw = ({ rows, ...card }: CardProps) =>
  rows ? <ReviewCard {...card} rows={rows} /> : <ReviewPicture {...card} />;

const side = widthPercentageToDP(8);
const styles = StyleSheet.create({
  consent: { gap: size(16), marginTop: size(16), paddingHorizontal: side },
  lead: { color: tone.white },
  tabs: { marginBottom: size(16), marginHorizontal: side },
});
