/*
 * Collects the applicant's own details as the first step of account opening and turns them into
 * the stored record that later steps build on. knownDetails supplies what can be filled in
 * beforehand, useForm holds what is typed, and submit() writes the record before it chooses the
 * next page. Two notices can interrupt submit(): missing pictures end the attempt, while a
 * nationality question lets confirm() run it again from the start. A correction takes its own
 * branch, which ends at the spouse page or with sending the details. The flags converts,
 * isForeigner, isFromShop and isEdit, fixed for one render, steer nearly every branch.
 */
import { useCallback, useEffect, useState } from 'react';
import warning from '@/assets/pictures/notice-warning';
import { go, push } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { knownPicture } from '@/services/account-opening/applicationPictures';
import { applicant, sectionKey, storedSection } from '@/services/account-opening/applicationRecords';
import { kycRecords } from '@/services/account-opening/kycRecords';
import { remove_spouse_detail, save_milestone, write } from '@/services/account-opening/onboardingStorage';
import { beginCorrection } from '@/services/account-opening/openCorrection';
import { sendPortrait } from '@/services/account-opening/portrait';
import { removeSpouse } from '@/services/account-opening/spouse';
import { toReview } from '@/services/account-opening/wayToReview';
import { numberForCodes } from '@/services/conversion/conversion';
import { referenceDataPaths } from '@/services/paths/referenceDataPaths';
import { whileConnected } from '@/services/whileConnected';
import {
  type ApplicantDetails,
  type DetailField,
  detailComplaints,
  genderOf,
  isMarried,
  titles,
} from '@/shared/applicantDetails';
import { withoutGone } from '@/shared/fieldDefinition';
import { isDialled, withCountryCode } from '@/shared/mobileNumber';
import { fieldTexts } from '@/shared/texts/fields';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { bringsFunds, isByPassport, mustComplete } from '@/store/selectors';
import {
  loadAvatar,
  saveProgress,
  saveProgressChannel,
  sendPersonalDetails,
  setIdentityStatusApi,
  setRegistrationChannel,
} from '@/store/slices/onboarding';
import { Dialog } from '@/ui/Dialog';
import { DetailsForm } from '@/ui/kyc/DetailsForm';
import { AwaitedFields, KycStep, NextStep } from '@/ui/kyc/KycStep';
import { NationalityConfirmModal } from '@/ui/kyc/NationalityConfirmModal';
import { useNamedList } from '@/ui/kyc/useNamedList';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { size } from '@/ui/theme';
import { knownDetails } from './knownDetails';
import { fuller, keepForm, useForm } from './typed';
import { useSending } from './useSending';

const texts = textTable({
  title: ['Personal Details', 'ข้อมูลส่วนตัว'],
  noPictures: [
    'Please upload a photo of your ID card\nand a selfie with your ID card',
    'กรุณาอัพโหลดภาพบัตรประชาชน\nพร้อมทั้งถ่ายรูปคู่บัตรประชาชนของท่าน',
  ],
  otherPhone: [
    'Codes still go to the number that you have used so far. You can change it in the settings later.',
    'รหัส OTP จะยังส่งไปที่หมายเลขเดิมของท่าน ซึ่งเปลี่ยนได้ภายหลังที่เมนูตั้งค่า',
  ],
  expired: ['Unable to proceed', 'ไม่สามารถทำรายการต่อได้'],
  expiredWhy: ['Your transaction is expired', 'เนื่องจากท่านทำรายการเกินระยะเวลาที่กำหนด'],
});

const taps = 'step 1 personal information';
const ofApplicants = kycRecords({
  taps,
  shop: 'seven eleven step 1 personal information',
  other: 'ndid step 1 personal information',
  foreigner: '',
  section: 'Personal_Detail',
});
const ofConverting = kycRecords({ taps, otherTaps: 'step 1 personal info' });
/**
 * Fields that are reported when they get the focus. A field without an entry here is passed over
 * in silence, apart from the phone number, which onFocus handles separately.
 */
const reported: Partial<Record<DetailField, string>> = {
  firstNameTh: 'thai name',
  lastNameTh: 'thai last name',
  firstName: 'eng name',
  lastName: 'eng last name',
  numberId: 'id card',
};

interface Params {
  /**
   * "verify by id card": a foreigner, or a customer of the earlier systems; "editing": from the review; "go back": from the next
   * step.
   */
  message: string;
  type: string;
  /** "selfie_passport_action": the passport was photographed before. */
  data: string;
}

type Known = Awaited<ReturnType<typeof knownDetails>>;

/** Step 1: who opens the account. */
export default function NDID_Personal_Details({ route: { params } }: PageProps<Params>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const { id, email, hasConvertedCustomer, unitholderPVD } = useAppSelector(({ auth }) => auth);
  const { progress, nationality: road } = useAppSelector(({ onboardingReducer }) => onboardingReducer);
  const converts = useAppSelector(bringsFunds);
  const records = converts ? ofConverting : ofApplicants;
  const hasAccount = useAppSelector(mustComplete);
  const isForeigner = isByPassport(progress);
  const isFromShop = progress.channel === 'counter_service';
  const sent = useSending();
  const { maritalStatuses } = useAppSelector(({ editReducer }) => editReducer);
  const nationalities = useNamedList(referenceDataPaths.getNationalityNames);
  // Holds what knownDetails found beside the form itself: the face picture, whether the gender is
  // known, and which fields were filled. The form is shown once both this and the details from
  // useForm are there.
  const [known, setKnown] = useState<Known>();
  const [notice, setNotice] = useState<'nationality' | 'pictures'>();
  const [hasExpired, setExpired] = useState(false);
  const { message = '', type = '', data } = params ?? {};
  const isEdit = message === 'editing';
  // useForm takes only the details from here, and the rest of the finding goes into known. The
  // callback changes with isEdit alone, so an ordinary render doesn't hand useForm a new reader.
  const read = useCallback(async () => {
    // A correction leads back to the review, where nobody asks the shop either.
    const found = await knownDetails(isEdit ? undefined : () => setExpired(true));
    setKnown((before) => fuller(found, before));
    return found.details;
  }, [isEdit]);
  const { form: details, change, keep } = useForm('NDID_Personal_Details', read, isEdit);
  /** Another number, typed here, takes none before it is changed with a code of its own. */
  const [phoneForCodes, setPhoneForCodes] = useState('');
  useEffect(() => {
    if (converts) numberForCodes().then(setPhoneForCodes);
  }, [converts]);
  // Kept only on the shop road and only when the route brought a type, so that opening the page
  // without one doesn't overwrite the stored value. A failed write is ignored because the step can
  // go on without it.
  useEffect(() => {
    if (isFromShop && type) storage.write(`${id}_type`, type).catch(() => {});
  }, [id, isFromShop, type]);

  // A correction returns to the review before keep() is reached, whereas the ordinary way back
  // calls it first. Going back leads to the page where the pictures are taken, and which page that
  // is depends on the kind of applicant.
  const leave = () => {
    records.left();
    if (isEdit) {
      // A spouse who was typed on the way belongs to the correction.
      keepForm('SpouseDetail');
      return void toReview();
    }
    keep();
    if (converts) go('Check_your_acc');
    // On another day the page is opened without saying where it came from.
    else if (isForeigner || data === 'selfie_passport_action') go('Foreigner_selfie_passport_action');
    else go('selfie_idcard_action');
  };
  // Runs when the notice about the expired transaction is acknowledged. Both channel actions get
  // an empty string and the identity status becomes false before VerifyMethod opens, so that the
  // choice of a way starts without the old one.
  const chooseOtherWay = () => {
    setExpired(false);
    dispatch(setRegistrationChannel(''));
    dispatch(saveProgressChannel(''));
    dispatch(setIdentityStatusApi(false));
    go('VerifyMethod', { message: 'onboarding_failed' });
  };

  /** The record of the step, as the later ones and the service read it. */
  const recordOf = (values: ApplicantDetails) => {
    // An unknown title code finds nothing, and the record then gets an empty title name instead of
    // failing. The fields after the spread replace the typed ones: Thai names of blanks only
    // become '-', ' Ann ' becomes 'Ann', and an empty expiry date becomes null. The type is '2'
    // for a passport and '1' otherwise, and only a passport keeps its issuing country.
    const title = titles.find(({ code }) => code === values.valueTitle);
    return {
      ...values,
      titleNameTh: title ? t(title.name) : '',
      firstNameTh: values.firstNameTh.trim() || '-',
      lastNameTh: values.lastNameTh.trim() || '-',
      firstName: values.firstName.trim(),
      lastName: values.lastName.trim(),
      expireDate: values.expireDate || null,
      gender: genderOf(values),
      phone: withCountryCode(values.phone),
      email,
      typeId: isForeigner ? '2' : '1',
      issuingCountry: isForeigner ? values.issuingCountry : '',
    };
  };

  /** A photograph goes up before anything else is asked. */
  const sendPicture = (picture: string) =>
    sent(async () => {
      // When whileConnected yields nothing, saved is false and refusal falls back to {}. The
      // callback then still returns an object, while after success it returns undefined, so a
      // failure without a reason isn't taken for success. The avatar is loaded only once the
      // portrait has been saved.
      const { saved, refusal = {} } = (await whileConnected(sendPortrait(picture))) ?? { saved: false };
      if (!saved) return refusal;
      dispatch(loadAvatar(picture));
    });
  /** Whoever isn't married has no spouse on record either. Nobody waits where this phone knows of none. */
  const endMarriage = async (isHere: () => boolean) => {
    // With no spouse section on this phone the removal is started but not awaited, and its result
    // is dropped, so a refusal there can't hold up the applicant.
    if (!(await storedSection('spouse_detail'))) return sent(async () => void removeSpouse());
    return sent(async () => {
      // In a correction this comes before the removal, and the function it returns is called last,
      // after the service and the phone have both let go of the spouse.
      const end = isEdit ? await beginCorrection() : undefined;
      const refusal = await removeSpouse();
      if (refusal) return refusal;
      // The local section goes only after the service has agreed. After a refusal it is still
      // there, so the next attempt finds it and again waits for the answer instead of taking the
      // short way above.
      await remove_spouse_detail(sectionKey('spouse_detail'));
      // Whoever has gone meanwhile sends the rest of the correction with the review.
      if (isHere()) await end?.();
    });
  };

  // Called with false by the button and with true by confirm(). Everything before the nationality
  // question therefore runs twice for a nationality that has to be confirmed, and has to bear
  // repetition: the writes simply put the same record in place again.
  const submit = async (values: ApplicantDetails, isConfirmed: boolean) => {
    // Taken before the first await, so that it refers to the page on which the button was pressed.
    // Later steps ask it before they navigate or send.
    const isHere = noteHere();
    // Customers of the earlier systems are photographed later, if at all.
    const selfie = converts ? null : await knownPicture('imageUri_selfie');
    // A passport holder's picture is the selfie. Others use the face that knownDetails found and
    // fall back to the selfie: with no face and a stored selfie, the selfie goes up. A stored
    // selfie is still demanded below even when a face is known.
    const picture = isForeigner ? selfie : (known?.face ?? selfie);
    // A correction sends none.
    if (!isEdit && !converts && !selfie) return setNotice('pictures');
    const record = recordOf(values);
    // Code '0' passes without a question. Any other code, and also a missing nationality, opens
    // the modal until the call comes with isConfirmed set.
    const isAskedAgain = values.nationality?.code !== '0' && !isConfirmed;
    // They may still take it back.
    if (isAskedAgain && converts) return setNotice('nationality');
    // PersonalAdd reads this section back for the nationality and the marital status, so it must
    // be stored before that page opens. It stays stored when the applicant cancels the nationality
    // question or when the picture fails to go up.
    await write.stored_personal_detail(sectionKey('personal_detail'), JSON.stringify(record));
    await storage.write(`${id}_issuingCountry`, JSON.stringify(record.issuingCountry));
    // Applicants who came to verify by ID card get the number stored as typed. On the other roads
    // it is the record's number, which withCountryCode has already converted.
    await storage.write(`${id}_mobile_no`, message === 'verify by id card' && !converts ? values.phone : record.phone);
    keepForm('NDID_Personal_Details');
    const { firstName: name, lastName: lastname, phone, maritalStatus } = record;
    // Converting customers report just four values, two of them under other names; the others
    // report the whole record.
    records.next(converts ? { name, lastname, phone, maritalStatus } : record);
    if (isAskedAgain) return setNotice('nationality');

    const married = isMarried(values.maritalStatus);
    if (isEdit) {
      // A married applicant's correction isn't sent from here: SpouseDetail is opened on top, with
      // the same 'editing' message.
      if (married) return push('SpouseDetail', { message: 'editing', type: '' });
      // Sending waits until the spouse is gone. When the removal fails, or the applicant has left
      // the page meanwhile, nothing is dispatched here.
      if (!(await endMarriage(isHere)) || !isHere()) return;
      return dispatch(sendPersonalDetails(await applicant(), 'editing'));
    }
    // Coming back from the next step has the message 'go back'. The picture and the shop's
    // milestone were dealt with on the way there, so both are skipped then, while the details are
    // stored again.
    const isFirstPass = message !== 'go back';
    // Only a failed upload stops here. Without a picture, as for a converting customer with no
    // known face, the step goes on.
    if (isFirstPass && picture && !(await sendPicture(picture))) return;
    if (isFirstPass && isFromShop) dispatch(saveProgress({ milestone: 8, nationality: road || 'THAI' }));
    // Any message counts, 'go back' included; a page opened without one leaves the milestone
    // alone.
    if (message) await save_milestone(`${id}_ID_CARD`, '1');
    if (!married && !(await endMarriage(isHere))) return;
    // Whatever the message was, the next page receives 'id card', or an empty string when there
    // was none. PersonalAdd saves its own milestone only for 'id card', so a visit that began
    // without a message doesn't move the milestone there either.
    if (isHere()) go(married ? 'SpouseDetail' : 'PersonalAdd', { message: message ? 'id card' : '', type });
  };
  const confirm = () => {
    setNotice(undefined);
    // Code '1' ends the application here and isn't submitted again. Another code, say '2', goes
    // through submit() once more, now confirmed, and gets past the question.
    if (details?.nationality?.code === '1') go('UnableToProceed', { error: 'ERROR', step: '' });
    else if (details) submit(details, true);
  };

  const offered = details && withoutGone(details, { maritalStatus: maritalStatuses });
  // Only the first complaint is shown. An empty result gives undefined, which tells NextStep that
  // nothing is missing.
  const complaint = offered && Object.values(detailComplaints(offered, isForeigner, converts))[0];
  // Any of the four cases is enough, though unitholderPVD counts only for those who aren't
  // converting.
  const takesCodes = isFromShop || hasConvertedCustomer || hasAccount || (unitholderPVD && !converts);
  // Looks at the number that was found, not at the one in the form. Typing into an empty field
  // therefore doesn't lock it halfway.
  const hasFixedPhone = Boolean(known?.details.phone && takesCodes);
  // phoneForCodes stays empty unless the customer converts, so nobody else sees the note. It also
  // waits for a complete number, since a half-typed one would always differ.
  const isOtherPhone = phoneForCodes && isDialled(details?.phone ?? '') && details?.phone !== phoneForCodes;
  return (
    <KycStep step={1} title={texts.title} records={records} onLeave={leave} hidesArrow={isEdit}>
      {details && known ? (
        <>
          <DetailsForm
            details={details}
            onChange={(fields) => change((now) => ({ ...now, ...fields }))}
            isForeigner={isForeigner}
            tellsAll={converts}
            email={email}
            nationalities={nationalities}
            hasFixedPhone={hasFixedPhone}
            phoneNote={isOtherPhone ? t(texts.otherPhone) : undefined}
            asksGender={!known.knowsGender}
            known={known.fields}
            onFocus={(field) => {
              const element = reported[field];
              if (element) records.entered(element, true, { type: 'text input', status: 'disable' });
              if (field === 'phone' && converts) records.entered('mobile number', true, { type: 'text input' });
            }}
            onChoose={(field, value) => {
              // The checkbox reports its new value, so ticking and clearing can be told apart; the
              // date and nationality reports just say true.
              if (field === 'expiryFlag') records.entered('lifetime card', value, { type: 'checkbox' });
              if (field === 'expireDate')
                records.entered('expire date', true, {
                  type: converts ? 'date picke' : 'date picker',
                  status: 'disable',
                });
              if (field === 'birthday' && converts)
                records.entered('date of birth', true, { type: 'date picker', status: 'disable' });
              if (field === 'nationality') records.entered('country', true);
              if (field === 'maritalStatus')
                // This report has the shorter name on every road.
                ofConverting.entered('marital status', isMarried(value as object) ? 'married' : 'single');
            }}
          />
          <NextStep missing={complaint} onPress={() => submit(details, false)} />
        </>
      ) : (
        <AwaitedFields />
      )}
      <NationalityConfirmModal
        visible={notice === 'nationality'}
        name={nationalities.items.find(({ code }) => code === details?.nationality?.code)?.name ?? ''}
        onConfirm={confirm}
        onCancel={() => setNotice(undefined)}
      />
      <Dialog
        visible={notice === 'pictures'}
        picture={<Picture of={warning} on="white" width={size(120)} />}
        title={t(texts.noPictures)}
        actions={<PrimaryButton content={t(fieldTexts.ok)} onPress={() => setNotice(undefined)} />}
      />
      <Dialog
        visible={hasExpired}
        picture={<Picture of={warning} on="white" width={size(120)} />}
        title={t(texts.expired)}
        text={t(texts.expiredWhy)}
        actions={<PrimaryButton content={t(fieldTexts.ok)} onPress={chooseOtherWay} />}
      />
    </KycStep>
  );
}
