import { useFocusEffect } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import removal from '@/assets/pictures/notice-device';
import { backFrom, go, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { storage } from '@/platform/storage';
import { makeKnown } from '@/services/makeKnown';
import { askForRemoval, finishRemoval } from '@/services/session/devices';
import type { Device } from '@/services/types';
import type { Language, TextEntry } from '@/shared/language';
import { textTable } from '@/shared/textTable';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useLanguage } from '@/store/hooks';
import { getRealNumber, getUnitholderId } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { requestDeviceRegister } from '@/store/slices/settings';
import { AppText } from '@/ui/AppText';
import { Dialog } from '@/ui/Dialog';
import { MenuPage } from '@/ui/MenuPage';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Row } from '@/ui/Row';
import { size, tone } from '@/ui/theme';
import { useBusy } from '@/ui/useBusy';
import { WordsButton } from '@/ui/WordsButton';
import { mailNotSent } from './mailNotSent';
import { RowGroup, WaitingRows } from './RowGroup';
import { mapAppSetting } from './texts';

const texts = textTable({
  list: ['Device List', 'รายชื่ออุปกรณ์'],
  thisDevice: ['(This\u00a0device)', '(เครื่อง\u2060ปัจจุบัน)'],
  remove: ['Delete', 'ลบอุปกรณ์'],
  removal: ['Delete Device', 'ลบอุปกรณ์'],
  before: ['Sign out from ', ''],
  behind: ['', ' ออกจากระบบ'],
  description: [
    'This device will be automatically\nsigned out of your User ID',
    'อุปกรณ์เครื่องนี้ จะถูกลงชื่อออกจาก\nรหัสผู้ใช้งานของคุณ',
  ],
  ok: ['Ok', 'ตกลง'],
  cancel: ['Cancel', 'ยกเลิก'],
});

/** The service writes Thai wall time as if it were UTC. */
const lastUse = ({ loggedInAt, verifyAt }: Device) => {
  const time = loggedInAt || verifyAt;
  return time ? dayjs(time).subtract(7, 'hour').format('DD/MM/YY[\u00a0]HH:mm') : '-';
};

/**
 * A code confirms it where the customer has a number that takes one, else the link in a mail. Who takes the question back
 * while the service is slow is asked for neither.
 */
async function confirmRemoval({ firebaseFid, deviceName }: Device, isAsked: () => boolean) {
  if (!(await makeKnown(getUnitholderId, getRealNumber)) || !isAsked()) return;
  const state = store.getState();
  const { id: userId, email } = state.auth;
  if (getUnitholderId(state) && getRealNumber(state)) {
    return push('Otp', { message: 'Delete-Device', firebaseFid, deviceName });
  }
  const data = { firebaseFid, deviceName, email, userId };
  const isSent = await askForRemoval(data);
  if (!isAsked()) return;
  if (isSent) push('SendEmailDeleteDevice', { ...data, data });
  else store.dispatch(showAlert(mailNotSent()));
}

interface Params {
  language: Language;
  /** The phone whose removal the link in a mail has confirmed before the sign-in. */
  confirmed: string;
}

/** The phones on which the customer has signed in. Any but the one in hand can be removed. */
export default function ManageDevice({ route: { params } }: PageProps<Params>) {
  const dispatch = useAppDispatch();
  const chosen = useLanguage();
  const language = params?.language ?? chosen;
  const t = (entry: TextEntry) => entry[language];
  const { deviceRegister: devices, requestingDevices } = useAppSelector(({ settingsReducer }) => settingsReducer);
  const hasFailed = useAppSelector(requestDeviceRegister.error) !== undefined;
  const [own, setOwn] = useState<string | null>();
  const [asked, setAsked] = useState<Device>();
  const latest = useRef<Device>(undefined);
  const [busy, setBusy] = useBusy<true>();
  const load = useCallback(() => void dispatch(requestDeviceRegister()), [dispatch]);
  useFocusEffect(
    useCallback(() => {
      storage.read('FID').then(setOwn);
      load();
    }, [load]),
  );
  const confirmed = params?.confirmed;
  useEffect(() => {
    if (confirmed) finishRemoval(confirmed);
  }, [confirmed]);

  /** Each question is a new one, also about the same phone. */
  const ask = (device?: Device) => {
    latest.current = device && { ...device };
    setAsked(latest.current);
    setBusy(undefined);
  };
  const close = () => ask();
  const remove = async () => {
    if (!asked) return;
    const isAsked = () => latest.current === asked;
    setBusy(true);
    await confirmRemoval(asked, isAsked);
    if (isAsked()) close();
  };
  /** Whom the link in a mail has led here finds the settings behind the list, too. */
  const leave = () => {
    backFrom('ManageDevice');
    go('AppSettings');
  };
  const isListed = own !== undefined && (devices.length > 0 || !requestingDevices);
  return (
    <MenuPage title={t(mapAppSetting.manageDevice)} onLeave={leave}>
      {devices.length === 0 && hasFailed ? (
        <PageTrouble onBlue onRetry={load} />
      ) : (
        <RowGroup title={t(texts.list)}>
          {!isListed && <WaitingRows rows={3} />}
          {isListed &&
            devices.map((device) => {
              const isOwn = device.firebaseFid === own;
              const used = `${t(mapAppSetting.lastLogin)} ${lastUse(device)}`;
              return (
                <Row
                  key={device.firebaseFid}
                  onBlue
                  icon="mobile"
                  title={device.deviceName}
                  note={isOwn ? `${used} ${t(texts.thisDevice)}` : used}
                  end={
                    !isOwn && (
                      <WordsButton
                        content={t(texts.remove)}
                        label={`${t(texts.remove)} ${device.deviceName}`}
                        color={tone.white}
                        onPress={() => ask(device)}
                      />
                    )
                  }
                />
              );
            })}
        </RowGroup>
      )}
      <Dialog
        visible={asked !== undefined}
        onClose={close}
        picture={<Picture of={removal} on="white" width={size(120)} />}
        title={t(texts.removal)}
        actions={
          <>
            <PrimaryButton content={t(texts.ok)} busy={busy} onPress={remove} />
            <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={close} />
          </>
        }
      >
        <AppText type="t14" style={styles.words}>
          {t(texts.before)}
          <AppText type="b14">{asked?.deviceName}</AppText>
          {t(texts.behind)}
        </AppText>
        <AppText type="t14" style={[styles.words, styles.description]}>
          {t(texts.description)}
        </AppText>
      </Dialog>
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  words: { marginTop: size(8), textAlign: 'center' },
  description: { color: tone.grey },
});
