/*
 * Shows what appears over a page: sheets, dialogs, error dialogs, the signature pad, risk warnings
 * and alerts. For sheets and dialogs, Pane draws the card flat on a dimmed ground and offers a
 * button that opens the real one; both get their content from one builder, so they cannot drift
 * apart. Error dialogs hang on local state, risk warnings on the element returned by their hook,
 * and the dropping alert goes through the store.
 */
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import limit from '@/assets/pictures/notice-limit';
import warning from '@/assets/pictures/notice-warning';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { type Alert, showAlert } from '@/store/slices/global';
import { AlertCard } from '@/ui/AlertCard';
import { ErrorDialog } from '@/ui/account/ErrorDialog';
import { type ErrorKind, errorKinds } from '@/ui/account/errorKinds';
import { Dialog, DialogCard } from '@/ui/Dialog';
import { SignaturePad } from '@/ui/kyc/SignaturePad';
import { useRiskWarnings } from '@/ui/order/useRiskWarnings';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Row } from '@/ui/Row';
import { Sheet, SheetCard } from '@/ui/Sheet';
import { size } from '@/ui/theme';
import { Part } from '../Part';

const texts = textTable({
  open: ['Open', 'เปิด'],
  drop: ['Let it drop', 'แสดงจากด้านบน'],
  language: ['Select Language', 'เลือกภาษา'],
  english: ['English', 'อังกฤษ'],
  thai: ['Thai', 'ไทย'],
  cancel: ['Cancel', 'ยกเลิก'],
  sorry: ['Sorry', 'ขออภัย'],
  connection: ['Connection Error\nPlease try again.', 'เกิดข้อผิดพลาดในการเชื่อมต่อ\nกรุณาลองอีกครั้ง'],
  again: ['Try again', 'ลองอีกครั้ง'],
  tooMuch: ['Your purchase amount is more than\nfund rule specified', 'จำนวนเงินลงทุนของท่านเกินกว่าที่กำหนด'],
  most: ['You cannot invest more than THB 500,000.00', 'ลงทุนได้ไม่เกิน 500,000.00 บาท'],
  edit: ['Edit your purchase amount', 'กลับไปแก้ไขจำนวนเงิน'],
  must: ['It waits for its button', 'ต้องกดปุ่มเพื่อไปต่อ'],
  error: ['Error', 'ความผิดพลาด'],
  server: [
    'There is an issue connecting to our server, please try again later',
    'มีปัญหาในการเชื่อมต่อกับเซิร์ฟเวอร์ของเราโปรดลองอีกครั้งในภายหลัง',
  ],
  faceOn: ['Face ID is on', 'เปิดใช้ Face ID แล้ว'],
  faceNext: ['You can log in with it from now on.', 'ท่านเข้าสู่ระบบด้วย Face ID ได้ตั้งแต่ครั้งถัดไป'],
  saved: ['Your details are saved', 'บันทึกข้อมูลแล้ว'],
  holds: ['They hold from now on.', 'ข้อมูลใหม่มีผลทันที'],
  closing: ['The market closes soon', 'ใกล้เวลาปิดรับคำสั่ง'],
  higher: ['The risk of this fund is higher than the level that suits you.', 'กองทุนนี้มีความเสี่ยงสูงกว่าระดับที่เหมาะสมกับท่าน'],
  currency: ['The fund invests in foreign currencies.', 'กองทุนนี้ลงทุนในสกุลเงินต่างประเทศ'],
  later: [
    'Orders after 15:30 are treated as orders of the next business day.',
    'รายการหลัง 15:30 น. จะถือเป็นรายการของวันทำการถัดไป',
  ],
});

/**
 * Each entry names an alert type, then the keys of its title and message. Keys are kept instead of
 * strings because the language is known only while rendering; typing them as keyof typeof texts
 * lets the compiler catch a misspelt one. The type is also the React key, so a second entry of the
 * same type would clash.
 */
const alerts: readonly (readonly [Alert['type'], keyof typeof texts, keyof typeof texts])[] = [
  ['error', 'error', 'server'],
  ['warn', 'closing', 'later'],
  ['info', 'faceOn', 'faceNext'],
  ['success', 'saved', 'holds'],
];

/**
 * Both members are functions because the open state lives in Pane: it hands them close, and
 * children also visible.
 */
interface PaneProps {
  /** It stands at the foot of the page. */
  foot?: boolean;
  /**
   * Drawn flat in the page whether or not the overlay is open. Its buttons get the real close,
   * which changes nothing while the overlay is shut.
   */
  card: (close: () => void) => ReactNode;
  /**
   * Called on every render, also with visible false, so the overlay itself has to heed that flag.
   */
  children: (visible: boolean, close: () => void) => ReactNode;
}

/** Shows how something stands over a dimmed page, and opens it in earnest. */
function Pane({ foot, card, children }: PaneProps) {
  const t = useText();
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  // When foot is not set, the style array holds undefined or false, which React Native ignores.
  // When set, it comes after pane and overrides its padding.
  return (
    <>
      <View style={[styles.pane, foot && styles.foot]}>{card(close)}</View>
      <PrimaryButton kind="outline" content={t(texts.open)} onPress={() => setVisible(true)} />
      {children(visible, close)}
    </>
  );
}

export default function Over() {
  const t = useText();
  const dispatch = useAppDispatch();
  // The hook gives a function that takes the list of warnings and an element that shows them.
  // riskModal has to be placed in the tree below, or calling warn would have nowhere to show its
  // texts. The callback passed in does nothing here.
  const { warn, riskModal } = useRiskWarnings(() => {});
  // Undefined means no dialog. A kind's button sets it, the dialog is then mounted with that kind,
  // and its onPress clears it again. All kinds get the same sample params.
  const [error, setError] = useState<ErrorKind>();
  const [signature, setSignature] = useState('');
  // Returns props rather than an element, so the same set can be spread into SheetCard and into
  // Sheet. The as const keeps heading as the literal 'required' instead of a general string.
  // Choosing a language here just closes the sheet; the app's language is left alone.
  const choice = (close: () => void) => ({
    label: t(texts.language),
    heading: 'required' as const,
    children: (
      <>
        <Row title={t(texts.english)} onPress={close} end={false} />
        <Row title={t(texts.thai)} onPress={close} end={false} last />
        <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={close} style={styles.cancel} />
      </>
    ),
  });
  const question = (close: () => void) => ({
    picture: <Picture of={warning} on="white" width={size(120)} />,
    title: t(texts.sorry),
    text: t(texts.connection),
    actions: (
      <>
        <PrimaryButton content={t(texts.again)} onPress={close} />
        <PrimaryButton kind="outline" content={t(texts.cancel)} onPress={close} />
      </>
    ),
  });
  // Has a single action, and its Dialog below is given no onClose, unlike the one built from
  // question. The button is thus the one place where this sheet hands that dialog a way to close.
  const limited = (close: () => void) => ({
    picture: <Picture of={limit} on="white" width={size(120)} />,
    title: t(texts.tooMuch),
    text: t(texts.most),
    actions: <PrimaryButton content={t(texts.edit)} onPress={close} />,
  });
  return (
    <>
      <Part name="Sheet">
        <Pane foot card={(close) => <SheetCard {...choice(close)} />}>
          {(visible, close) => <Sheet visible={visible} onClose={close} {...choice(close)} />}
        </Pane>
      </Part>
      <Part name="Dialog">
        <Pane card={(close) => <DialogCard {...question(close)} />}>
          {(visible, close) => <Dialog visible={visible} onClose={close} {...question(close)} />}
        </Pane>
      </Part>
      <Part name="Dialog" note={t(texts.must)}>
        <Pane card={(close) => <DialogCard {...limited(close)} />}>
          {(visible, close) => <Dialog visible={visible} {...limited(close)} />}
        </Pane>
      </Part>
      <Part name="ErrorDialog">
        <View style={styles.kinds}>
          {errorKinds.map((kind) => (
            <PrimaryButton key={kind} kind="smallOutline" content={kind} onPress={() => setError(kind)} />
          ))}
        </View>
        {error && (
          <ErrorDialog
            kind={error}
            params={{ errorMessage: t(texts.server), errorDetails: [{ errorCode: 'E1', errorDesc: t(texts.error) }] }}
            onPress={() => setError(undefined)}
          />
        )}
      </Part>
      <Part name="SignaturePad">
        <Pane
          card={() => signature && <Image source={{ uri: signature }} resizeMode="contain" style={styles.signature} />}
        >
          {(visible, close) => (
            <SignaturePad
              visible={visible}
              closeModal={close}
              onSaveEvent={({ pathName }) => {
                // The value is used unchanged as the uri of the preview image, so it must be
                // something Image can load. Saving again replaces the former signature.
                setSignature(pathName);
                // Visibility belongs to Pane, so keeping the signature does not by itself set
                // visible to false.
                close();
              }}
            />
          )}
        </Pane>
      </Part>
      <Part name="AcceptModal" note="useRiskWarnings">
        <PrimaryButton
          kind="outline"
          content={t(texts.open)}
          onPress={() => warn([t(texts.higher), t(texts.currency)])}
        />
        {riskModal}
      </Part>
      <Part name="Alert">
        <View style={styles.alerts}>
          {alerts.map(([type, title, message]) => (
            <AlertCard key={type} type={type} title={t(texts[title])} message={t(texts[message])} />
          ))}
        </View>
        <PrimaryButton
          kind="outline"
          content={t(texts.drop)}
          onPress={() => dispatch(showAlert({ type: 'success', title: t(texts.saved), message: t(texts.holds) }))}
        />
      </Part>
    </>
  );
}

/**
 * The negative side margins of pane carry the dimmed ground 24 further out on both sides. foot
 * takes away the side and bottom padding so that a sheet touches those edges, and leaves 96 of
 * dimmed space above it.
 */
const styles = StyleSheet.create({
  signature: { height: size(120) },
  pane: {
    padding: size(24),
    marginHorizontal: size(-24),
    marginBottom: size(8),
    backgroundColor: 'rgba(0,0,0,0.7)',
    overflow: 'hidden',
  },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8) },
  foot: { paddingHorizontal: 0, paddingBottom: 0, paddingTop: size(96) },
  cancel: { marginTop: size(16) },
  alerts: { gap: size(16), marginHorizontal: size(-24), marginBottom: size(16) },
});
