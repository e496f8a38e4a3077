/*
 * Looks up which providers know the holder of the citizen number and picks the next page from the
 * result. One tap runs `begin`: it reads the number, asks for the providers within a time limit,
 * checks that the customer is still on this page, and then navigates. Being offline is the one
 * outcome that keeps the customer here, with an alert. The bank guides are a separate overlay with
 * a flag of its own.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import digitalId from '@/assets/pictures/digital-id';
import { back, go, replacePage } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import { citizenNumber, providersOf } from '@/services/account-opening/ndid';
import { reasonOf } from '@/services/http';
import { whileConnected } from '@/services/whileConnected';
import { textTable } from '@/shared/textTable';
import { within } from '@/shared/within';
import { store } from '@/store';
import { useText } from '@/store/hooks';
import { isOffline, showAlert } from '@/store/slices/global';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { useBusy } from '@/ui/useBusy';
import { BankGuides, GuidesLink } from './BankGuides';

const texts = textTable({
  title: ['Select an Identity Provider', 'เลือกผู้ให้บริการ'],
  text: [
    'Filling identification information in order to select an Identity Provider which you have already enrolled the account and facial recognition.',
    'กรอกข้อมูลบัตรประชาชนของท่าน เลือกผู้\u2060ให้\u2060บริการที่ท่านเคยยืนยันตัวตน และบันทึกภาพใบหน้า',
  ],
  start: ['Get started', 'เริ่มยืนยันตัวตน'],
});

const [picture = ''] = digitalId;
/**
 * The limit for the provider lookup alone; reading the citizen number before it is not counted.
 */
const patience = 30_000;

/** Finds out who knows the customer already. Where nobody does, all providers are offered. */
export default function MobileBanking() {
  const t = useText();
  const { key } = useRoute();
  const [guides, setGuides] = useState(false);
  const [busy, setBusy] = useBusy<true>();

  const begin = async () => {
    // Must be taken before the first await, while this page is surely the current one. It is asked
    // again after the waits.
    const isHere = noteHere();
    setBusy(true);
    const number = await whileConnected(citizenNumber());
    // A missing number has two readings: no connection, or no card. The store tells them apart,
    // and only the first ends here. The button has to be released because the page stays open for
    // another try.
    if (!number && isOffline(store.getState())) {
      setBusy(undefined);
      return store.dispatch(showAlert(reasonOf()));
    }
    // Without a number the lookup is skipped. Otherwise the result decides below: a missing list
    // leads to the error page, while an empty list is truthy and so leads to ListOfIdps. Two
    // providers, for example, lead to ListOfBanks.
    const providers = number && (await within(patience, providersOf(number)));
    // A customer who left during the wait must not be pulled to another page by a late answer.
    if (!isHere()) return;
    // Without a card there is nobody to ask about.
    if (!number) go('VerifyByNDID');
    else if (!providers) replacePage(key, 'NDID_Error_Message_All', { message: 'IDP_NOT_FOUND' });
    else if (providers.length > 0) go('ListOfBanks', { message: providers });
    else go('ListOfIdps', { message: [] });
  };
  return (
    <>
      <NoticePage
        header={<Header stepBarEnabled={false} onLeftPress={back} />}
        picture={picture}
        title={t(texts.title)}
        text={t(texts.text)}
        action={{ content: t(texts.start), busy, onPress: begin }}
      >
        <GuidesLink onPress={() => setGuides(true)} />
      </NoticePage>
      <BankGuides visible={guides} onClose={() => setGuides(false)} />
    </>
  );
}
