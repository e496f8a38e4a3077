/*
 * Asks for a mobile number and sends it on to the page that checks a code. The route's message
 * steers nearly everything: the words shown, whether a known number may be changed, where the
 * arrow leads and what submitting does. What the store knows of a converted customer is gathered
 * first, and an effect fills the field from it or from storage. The field's state holds the bare
 * local number, and formatting is added just for display. Submitting then takes one of several
 * branches, and two of them never open a code page from here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { back, go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { contactsOf } from '@/services/conversion/conversion';
import type { MemberVerification } from '@/shared/codePurposes';
import { isDialled, localNumber, withCountryCode } from '@/shared/mobileNumber';
import { format_mobilephone } from '@/shared/patterns';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { updateMobileNo } from '@/store/slices/onboarding';
import { AppText } from '@/ui/AppText';
import { AwaitingButton } from '@/ui/AwaitingButton';
import { BluePage } from '@/ui/BluePage';
import { evenLines } from '@/ui/evenLines';
import { TextField } from '@/ui/TextField';
import { size, tone } from '@/ui/theme';
import { recordLeaving, recordNumber, recordOpening, recordSubmit } from './mobileRecords';

const texts = textTable({
  enter: ['Please enter your mobile\nnumber', 'กรุณากรอกเบอร์โทรศัพท์'],
  enterHint: [
    'Please enter valid mobile number in a\nform of (08x xxx xxxx)',
    'กรุณากรอกหมายเลขโทรศัพท์ของท่าน\nในรูปแบบ (08x xxx xxxx)',
  ],
  fillUp: ['Please fill up your mobile\nnumber', 'กรุณากรอกเบอร์โทรศัพท์'],
  fillUpHint: [
    'Make sure you enter valid mobile number in a format (08x xxx xxxx)',
    'กรุณากรอกหมายเลขโทรศัพท์ของท่าน ในรูปแบบ (08x xxx xxxx)',
  ],
  label: ['Mobile Number', 'หมายเลขโทรศัพท์'],
  invalid: ['Mobile number is invalid. Please try again', 'กรุณากรอกหมายเลขโทรศัพท์ให้ถูกต้อง'],
  ok: ['Ok', 'ตกลง'],
});

const conversion = 'VerifyExistUser_cc';
/** Where the way into the provident fund goes on, and back. */
const joining = { pvd_onboarding_dopa: 'PVDOnboardingDOPA', pvd_onboarding_passport: 'PVDOnboardingPassport' } as const;
/**
 * Besides testing the message, this narrows its type, so that joining[message] can be read without
 * a cast. An empty message is no key of the table and takes the ordinary way.
 */
const isJoining = (message: string): message is keyof typeof joining => message in joining;

interface Params {
  /** What the number is for. */
  message: string;
  changeEmail: boolean;
  pvdMemberVerifydata: MemberVerification;
  messageWithMF: string;
}

/** What the earlier systems know of a converted customer: undefined for everybody else. */
function useConverted() {
  const { hasConvertedCustomer, convertedCustomer } = useAppSelector(({ auth }) => auth);
  const { unitHolderAll = [], inquiry = {} } =
    useAppSelector((state) => state.fernlinkReducer.userDetails_Fernlink) ?? {};
  // Just the first holder counts. Without a flag or a holder the result is undefined, while a
  // holder that lacks a Mobile gives an empty text. The difference matters: the page looks into
  // storage for the second and leaves the first alone.
  const known = (hasConvertedCustomer || convertedCustomer) && unitHolderAll[0];
  return {
    converted: convertedCustomer,
    hasEmail: !!inquiry.email,
    hasRealEmail: contactsOf(inquiry).email !== '',
    /** Undefined for whom there is no record. */
    mobile: known ? (known.Mobile ?? '') : undefined,
  };
}

/** The mobile number that the next code goes to. */
export default function OtpForm({ route: { params = {} } }: PageProps<Params>) {
  const { message = '', changeEmail, pvdMemberVerifydata, messageWithMF } = params;
  const t = useText();
  const dispatch = useAppDispatch();
  const customer = useConverted();
  const id = useAppSelector(({ auth }) => auth.id);
  const isSaving = useAppSelector(({ onboardingReducer }) => onboardingReducer.loading);
  const [number, setNumber] = useState('');
  const [isKnown, setKnown] = useState(false);
  const [isWrong, setWrong] = useState(false);
  const isRight = isDialled(number);
  // The id is part of the key, so customers with different ids don't read each other's number. The
  // effect below reads under this key and submit writes under it: change both together.
  const stored = `${id}_mobile_no`;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => void recordOpening(customer), []);
  // A number from the record is used at once, and an empty one falls back on what an earlier
  // submit stored. Both pass through localNumber and must satisfy isDialled. A number that fails
  // leaves the field as it was and isKnown false, so the customer can still type.
  useEffect(() => {
    if (customer.mobile === undefined) return;
    const fillIn = (known: string | null) => {
      const local = localNumber(known ?? '');
      // What can't be right is not fixed either.
      if (isDialled(local)) setNumber(local);
      setKnown(isDialled(local));
    };
    if (customer.mobile) fillIn(customer.mobile);
    else storage.read(stored).then(fillIn);
  }, [customer.mobile, stored]);

  // The cut to ten comes after localNumber, so it counts characters of the local form and not
  // those of the text as typed or pasted. Typing can take the error away but never raises it: that
  // waits until the field loses focus, or it would show from the first digit.
  const type = (typed: string) => {
    const digits = localNumber(typed).slice(0, 10);
    setNumber(digits);
    if (isDialled(digits)) setWrong(false);
  };
  // The two joining messages have a fixed page to return to, which gets back the params and the
  // member data it needs. All others simply go back.
  const leave = () => {
    recordLeaving(customer);
    if (isJoining(message)) go(joining[message], { message, params: messageWithMF, pvdMemberVerifydata });
    else back();
  };
  // Joining comes first and changes the message to its own confirmation, storing nothing. Next,
  // whatever is neither the shop nor one of the three conversion messages is pushed on unchanged.
  // What is left is stored with its country code before it goes further.
  const submit = async () => {
    recordSubmit(customer, number);
    if (isJoining(message)) return go('Otp', { message: 'Confirm-pvdOnboarding', mobile: number, pvdMemberVerifydata });
    const isConversion = [conversion, `${conversion}_email`, `${conversion}_mobile`].includes(message);
    if (message !== '7-11' && !isConversion) return push('Otp', { message, mobile: number });
    // The stored copy just fills the field on a later visit, so a failed write is swallowed and
    // the customer goes on.
    await storage.write(stored, withCountryCode(number)).catch(() => {});
    // The shop's way ends in a dispatch and no navigation here. A conversion keeps its message if
    // there is a real email; otherwise it falls back to the plain one, so
    // 'VerifyExistUser_cc_email' goes on as 'VerifyExistUser_cc', without changeEmail.
    if (message === '7-11') dispatch(updateMobileNo(withCountryCode(number)));
    else if (customer.hasRealEmail) go('Otp', { message, mobile: number, changeEmail });
    else go('Otp', { message: conversion, mobile: number });
  };
  // A prefix is tested, so the variants ending in _email and _mobile get the same words as the
  // plain conversion. The field's disabled rule uses the same test.
  const [title, hint] = message.startsWith(conversion)
    ? [texts.enter, texts.enterHint]
    : [texts.fillUp, texts.fillUpHint];
  return (
    <BluePage title={t(title)} isForm leave={{ onPress: leave }}>
      <AppText type="t16" style={styles.hint}>
        {evenLines(t(hint))}
      </AppText>
      <TextField
        label={t(texts.label)}
        icon="mobile"
        onBlue
        required
        // Who has proved in another way who they are may have another number by now.
        disabled={isKnown && !message.startsWith(conversion)}
        value={format_mobilephone(number)}
        error={isWrong ? t(texts.invalid) : undefined}
        keyboardType="number-pad"
        autoComplete="tel"
        // Room for one that is pasted with the code of the country.
        maxLength={20}
        onChangeText={type}
        onBlur={() => {
          recordNumber(customer, !isWrong);
          setWrong(!isRight);
        }}
      />
      <AwaitingButton
        content={t(texts.ok)}
        missing={!isRight && { words: t(texts.invalid) }}
        busy={isSaving}
        onPress={submit}
        style={styles.ok}
      />
    </BluePage>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: size(8), marginBottom: size(32), color: tone.white },
  ok: { marginTop: 'auto' },
});
