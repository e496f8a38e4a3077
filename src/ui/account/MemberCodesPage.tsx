/*
 * Collects the three codes of a fund member, passes them to the caller's `verify` and reacts to
 * its answer. The page owns the codes and `MemberCodes` edits them through `onChange`, while
 * `missingCodes` tells the button what is still lacking. During the check a loading modal replaces
 * the whole page. Afterwards 'wrong' opens a dialog over the kept codes, 'used' empties them, and
 * no answer leaves the page as it is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tapEvent } from '@/services/activity';
import type { MemberVerification } from '@/shared/codePurposes';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '../AppText';
import { AwaitingButton } from '../AwaitingButton';
import { BluePage } from '../BluePage';
import { Dialog } from '../Dialog';
import { evenLines } from '../evenLines';
import { LoadingModal } from '../LoadingModal';
import { PrimaryButton } from '../PrimaryButton';
import { isPad, size, tone, widthPercentageToDP } from '../theme';
import { type MemberCode, MemberCodes, memberCodeLabels, missingCodes } from './MemberCodes';

/**
 * `check` ends with a line break and each label added to it in the dialog starts with another,
 * which leaves one blank line between the sentence and the list.
 */
const texts = textTable({
  title: ['Please fill up your provident\nfund information', 'กรุณากรอกข้อมูล\nกองทุนสำรองเลี้ยงชีพ'],
  next: ['Next', 'ถัดไป'],
  incorrect: ['Incorrect Information', 'เกิดข้อผิดพลาดของข้อมูล'],
  check: [
    'The information is not correct. Please\ncheck this information and try to resubmit\nagain.\n',
    'ข้อมูลไม่ถูกต้อง\nกรุณาตรวจสอบข้อมูลเหล่านี้อีกครั้ง\n',
  ],
  edit: ['Edit information', 'แก้ไขข้อมูล'],
});

/** How the reports know the page. */
export const memberCodePage = { section: 'new to pvd flow', screen: 'pvd member code' } as const;
const elements: Readonly<Record<MemberCode, string>> = {
  company: 'company code',
  employee: 'employee code',
  reference: 'reference code',
};
/**
 * Reports whether the code is long enough, not what was typed. `MemberCodes` calls it on each
 * change and again when a field is left, so a code typed in five strokes gives six reports.
 */
const recordInput = (code: MemberCode, isRight: boolean) =>
  tapEvent('tap_input', {
    ...memberCodePage,
    element: elements[code],
    type: 'text input',
    more: { element_value: isRight },
  });

/**
 * Serves both as the first state and as the reset after 'used'. Sharing one object works because
 * `MemberCodes` builds a new one for each change instead of writing into this one.
 */
const none: Record<MemberCode, string> = { company: '', employee: '', reference: '' };

interface Props {
  /** Where the codes stand, before the fields. */
  lead?: string;
  /** The same, after them. */
  note?: string;
  /** Asks the fund for the member, and leads on. Codes that are "wrong" stay, to be put right; "used" ones go. */
  verify: (codes: MemberVerification) => Promise<'wrong' | 'used' | undefined>;
  onBack: () => void;
}

/** A member of a provident fund proves the membership by three codes. */
export function MemberCodesPage({ lead, note, verify, onBack }: Props) {
  const t = useText();
  const [codes, setCodes] = useState(none);
  const [busy, setBusy] = useState(false);
  const [isWrong, setWrong] = useState(false);
  const [isAsked, setAsked] = useState(false);

  // The names of the state are mapped here to the field names that `verify` expects. `finally`
  // ends the loading state even when `verify` rejects; the rejection then skips the two lines
  // after it, so the codes and the dialog state stay untouched.
  const submit = async () => {
    const { company: InvestorCode, employee: EmployeeId, reference: ReferenceNumber } = codes;
    setBusy(true);
    const trouble = await verify({ member: { InvestorCode, EmployeeId, ReferenceNumber } }).finally(() =>
      setBusy(false),
    );
    setWrong(trouble === 'wrong');
    if (trouble === 'used') setCodes(none);
  };
  // Only closes the dialog. The codes are still in the fields, ready to be corrected.
  const edit = () => {
    tapEvent('tap_button', {
      ...memberCodePage,
      element: 'edit information',
      location: 'member code error',
      type: 'icon',
    });
    setWrong(false);
  };
  // Stands after the hooks, since React needs them in the same order on each render. Returning
  // here unmounts the fields, so their memory of which ones were left starts afresh, while the
  // codes survive in this component.
  if (busy) return <LoadingModal />;
  // Only the first gap is named at the button: with 'AB', '' and 'X' that is the employee code.
  // The fields show the others once `isAsked` is set.
  const [missing] = missingCodes(codes);
  return (
    <>
      <BluePage
        title={t(texts.title)}
        isForm
        leave={{ onPress: onBack }}
        footer={
          <AwaitingButton
            content={t(texts.next)}
            missing={missing !== undefined && { words: t(missing) }}
            onMissing={() => setAsked(true)}
            onPress={submit}
            style={styles.next}
          />
        }
      >
        {lead && (
          <AppText type="t14" style={styles.lead}>
            {evenLines(lead)}
          </AppText>
        )}
        <View style={styles.codes}>
          <MemberCodes value={codes} onChange={setCodes} isAsked={isAsked} onCheck={recordInput} />
        </View>
        {note && (
          <AppText type="t14" style={styles.note}>
            {evenLines(note)}
          </AppText>
        )}
      </BluePage>
      <Dialog
        visible={isWrong}
        title={t(texts.incorrect)}
        text={t(texts.check) + memberCodeLabels.map((label) => `\n- ${t(label)}`).join('')}
        actions={<PrimaryButton content={t(texts.edit)} onPress={edit} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  lead: { marginTop: size(8), color: tone.white },
  codes: { marginTop: size(24) },
  note: { marginTop: size(24), color: tone.white },
  next: { alignSelf: 'center', width: widthPercentageToDP(isPad ? 34 : 60) },
});
