import { useEffect, useState } from 'react';
import { back, go } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { checkCard } from '@/services/account-opening/ndid';
import { recordScreen, tapEvent } from '@/services/activity';
import { whileConnected } from '@/services/whileConnected';
import { within } from '@/shared/within';
import { useText } from '@/store/hooks';
import { type Card, complaintOf, DopaCardForm } from '@/ui/account/DopaCardForm';
import { memberCard, missingOf } from '@/ui/account/memberCard';

const title = { english: 'Please fill in ID card information', thai: 'กรุณากรอกข้อมูลตาม\nบัตรประชาชน' };
const place = { section: 'pvd convert flow', screen: 'convert dopa field' };

/** What can't be right doesn't go out: the office says what it misses. */
const sound = (card: Card) =>
  Object.fromEntries(
    Object.entries(card).filter(([field]) => !complaintOf(memberCard, card, field as keyof Card)),
  ) as Card;

/** A Thai member of the earlier systems proves who they are by their own ID card. */
export default function DopaPVDConvert() {
  const t = useText();
  const [busy, setBusy] = useState(false);
  useEffect(() => recordScreen(place.section, place.screen), []);

  const check = async (card: Card) => {
    const isHere = noteHere();
    const paper = { ...sound(card), birth_date: card.birthday };
    const found = await within(15_000, whileConnected(checkCard(paper)));
    if (!isHere()) return;
    if (!found) go('Modal', { error: 'DOPA_API_ERROR', ndidOpenAccountFlow: true });
    else if (found === 'differs' || found === 'unsaid') go('Modal', { dopa_pvd_error: 'DOPA_PVD_ERROR' });
    else go('Otp_form', { message: 'VerifyExistUser_cc' });
  };
  const submit = (card: Card) => {
    setBusy(true);
    check(card).finally(() => setBusy(false));
  };
  return (
    <DopaCardForm
      title={t(title)}
      paper={memberCard}
      missing={missingOf(memberCard)}
      busy={busy}
      record={(event, tap) => tapEvent(event, { ...place, ...tap })}
      onNext={submit}
      onLeave={back}
    />
  );
}
