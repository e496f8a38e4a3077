import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import refused from '@/assets/pictures/notice-refused';
import { go, leave, push } from '@/navigation/go';
import { noteHere } from '@/navigation/noteHere';
import type { PageProps } from '@/navigation/pages';
import { biometry, type Sensor } from '@/platform/biometry';
import { reasonOf, statusOf } from '@/services/http';
import { makeKnown } from '@/services/makeKnown';
import { allUnitholders, askUnitholders } from '@/services/pvd/providentFund';
import { readSelfServices, type SelfServices } from '@/services/remoteConfiguration';
import { nextFrame } from '@/shared/nextFrame';
import { textTable } from '@/shared/textTable';
import { within } from '@/shared/within';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import { getAccountType, getRealNumber, getUnitholderId } from '@/store/selectors';
import { showAlert } from '@/store/slices/global';
import { Dialog } from '@/ui/Dialog';
import { MenuPage } from '@/ui/MenuPage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Ring } from '@/ui/Ring';
import { Row } from '@/ui/Row';
import { size, tone } from '@/ui/theme';
import { useBusy } from '@/ui/useBusy';
import { RowGroup, WaitingRows } from './RowGroup';
import { mapAppSetting } from './texts';

const texts = textTable({
  biometrics: ['Biometrics Settings', 'ตั้งค่าการสแกนใบหน้าหรือลายนิ้วมือ'],
  faceId: ['Face ID Settings', 'ตั้งค่า Face ID'],
  touchId: ['Touch ID Settings', 'ตั้งค่า Touch ID'],
  privacy: ['Personal Data Protection Policy', 'นโยบายการคุ้มครองข้อมูลส่วนบุคคล'],
  managePrivacy: ['Privacy Policy Management', 'การจัดการนโยบายส่วนบุคคล'],
  account: ['Account Management', 'จัดการบัญชี'],
  deleteAccount: ['Delete Account', 'ลบบัญชี'],
  unable: ['Unable to process', 'ไม่สามารถทำรายการได้'],
  enableBiometrics: [
    'Please enable Biometrics in device\nsettings before using it\nin Varnel TH App',
    'กรุณาเปิดใช้งานระบบสแกนใบหน้า\nหรือลายนิ้วมือที่การตั้งค่าบนอุปกรณ์\nของคุณก่อนเริ่มใช้งานระบบสแกนใบหน้า\nหรือลายนิ้วมือใน Varnel TH App',
  ],
  enableFaceId: [
    'Please enable Face ID in device\nsettings before using it\nin Varnel TH App',
    'กรุณาเปิดใช้งาน Face ID\nที่การตั้งค่าบนอุปกรณ์ของคุณ\nก่อนเริ่มใช้งานระบบสแกนใบหน้า\nหรือลายนิ้วมือใน Varnel TH App',
  ],
  enableTouchId: [
    'Please enable Touch ID in device\nsettings before using it\nin Varnel TH App',
    'กรุณาเปิดใช้งาน Touch ID\nที่การตั้งค่าบนอุปกรณ์ของคุณ\nก่อนเริ่มใช้งานระบบสแกนใบหน้า\nหรือลายนิ้วมือใน Varnel TH App',
  ],
  ok: ['Ok', 'ตกลง'],
});

/** What the phone calls its sensor. Android has one name for all of them. */
function wordsFor(sensor: Sensor) {
  if (!sensor || Platform.OS === 'android') return { label: texts.biometrics, enable: texts.enableBiometrics };
  return sensor === 'FaceID'
    ? { label: texts.faceId, enable: texts.enableFaceId }
    : { label: texts.touchId, enable: texts.enableTouchId };
}

const hasAccount = (type?: string | null) => type === 'MF' || type === 'PVD';

/** What customers may change by themselves: undefined while nobody knows. A new number takes an account as well. */
function useSelfServices(): Partial<SelfServices> {
  const type = useAppSelector(getAccountType);
  const [open, setOpen] = useState<Partial<SelfServices>>();
  const [hasType, setHasType] = useState(type !== undefined);
  useEffect(() => {
    nextFrame().then(() => {
      allUnitholders().then(() => setHasType(true));
      readSelfServices().then(setOpen, () => setOpen({ email: false, mobile: false, password: false }));
    });
  }, []);
  return { ...open, mobile: open?.mobile && (hasType ? hasAccount(type) : undefined) };
}

const patience = 5000;

/** Whether the page shows although something isn't known yet. What comes then finds its place kept. */
function useLateness(isKnown: boolean) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (isKnown) return;
    const timer = setTimeout(() => setLate(true), patience);
    return () => clearTimeout(timer);
  }, [isKnown]);
  return isLate;
}

/** What changes the account is behind its password: the app may lie open. */
async function change(page: 'newEmail' | 'oldSelfPassword', otherwise?: object) {
  if (!(await makeKnown(getAccountType))) return;
  if (!hasAccount(getAccountType(store.getState()))) go('checkusertype', otherwise);
  else if (page === 'newEmail') push('Password', { nextScreen: page });
  else go(page);
}

/** A customer confirms it with a code, where there is a number that takes one; anybody else with the password. */
async function openPrivacy() {
  if (!(await makeKnown(getUnitholderId, getRealNumber))) return;
  const state = store.getState();
  const isCustomer = state.auth.customerType !== '' || getUnitholderId(state) !== null;
  if (isCustomer && getRealNumber(state)) push('Otp', { message: 'PrivacyPolicy' });
  else push('Password', { nextScreen: 'PrivacyPolicy' });
}

/** Only who holds no account may delete the one of the app. Asked anew each time: false when nobody could say. */
async function openDeletion() {
  const isHere = noteHere();
  const answer = await within(3 * patience, askUnitholders());
  if (!isHere()) return true;
  const state = store.getState();
  const status = answer && statusOf(answer);
  if (!status || (status === 200 && !answer.data)) return false;
  const [first, ...others] = state.auth.accounts ?? [];
  const mayDelete = status === 200 && !getUnitholderId(state) && !first?.unitholderId && others.length === 0;
  push(mayDelete ? 'ConfirmDeleteAccount' : 'ContactCallCenter');
  return true;
}

/** The menu of the account's security. */
export default function AppSettings({ route: { params } }: PageProps<{ backScreen: string }>) {
  const t = useText();
  const dispatch = useAppDispatch();
  const language = useLanguage();
  const { email, mobile, password } = useSelfServices();
  const isKnown = [email, mobile, password].every((each) => each !== undefined);
  const isLate = useLateness(isKnown);
  const [sensor, setSensor] = useState<Sensor>(null);
  const [lacksSensor, setLacksSensor] = useState(false);
  const [deletes, setDeletes] = useBusy<true>();
  const words = wordsFor(sensor);
  useEffect(() => {
    biometry.built().then(setSensor, () => {});
  }, []);

  const openBiometrics = async () => {
    if (await biometry.sensor().catch(() => null)) go('BiometricSettings');
    else setLacksSensor(true);
  };
  const askDeletion = async () => {
    setDeletes(true);
    if (!(await openDeletion())) dispatch(showAlert(reasonOf()));
    setDeletes(undefined);
  };
  const changes = [
    [email, t(mapAppSetting.changeEmail), () => change('newEmail', { message: 'changeEmail' })],
    [mobile, t(mapAppSetting.changeMobileNumber), () => push('Password', { nextScreen: 'newMobile' })],
    [password, t(mapAppSetting.change), () => change('oldSelfPassword')],
  ] as const;
  return (
    <MenuPage title={t(mapAppSetting.editTitle)} onLeave={() => leave(params)}>
      {isKnown || isLate ? (
        <>
          <RowGroup title={t(mapAppSetting.manage)}>
            <Row onBlue title={t(mapAppSetting.manageDevice)} onPress={() => go('ManageDevice', { language })} />
          </RowGroup>
          <RowGroup title={t(mapAppSetting.security)}>
            <Row onBlue title={t(words.label)} onPress={openBiometrics} />
            <View style={isLate && styles.places}>
              {changes.map(([isOpen, title, onPress]) =>
                isOpen === undefined ? (
                  <WaitingRows key={title} rows={1} height={rowHeight} />
                ) : (
                  isOpen && <Row key={title} onBlue title={title} onPress={onPress} />
                ),
              )}
            </View>
          </RowGroup>
          <RowGroup title={t(texts.privacy)}>
            <Row onBlue title={t(texts.managePrivacy)} onPress={openPrivacy} />
          </RowGroup>
          <RowGroup title={t(texts.account)}>
            <Row
              onBlue
              title={t(texts.deleteAccount)}
              end={deletes && <Ring size={size(24)} color={tone.white} />}
              onPress={askDeletion}
            />
          </RowGroup>
        </>
      ) : (
        <WaitingRows rows={8} />
      )}
      <Dialog
        visible={lacksSensor}
        onClose={() => setLacksSensor(false)}
        picture={<Picture of={refused} on="white" width={size(120)} />}
        title={t(texts.unable)}
        text={t(words.enable)}
        actions={<PrimaryButton content={t(texts.ok)} onPress={() => setLacksSensor(false)} />}
      />
    </MenuPage>
  );
}

const rowHeight = 56;
const styles = StyleSheet.create({ places: { minHeight: size(3 * rowHeight) } });
