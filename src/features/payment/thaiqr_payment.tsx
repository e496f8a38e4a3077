import { type ComponentRef, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import success from '@/assets/pictures/notice-success';
import warning from '@/assets/pictures/notice-warning';
import wordmark from '@/assets/pictures/wordmark';
import { back } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { links } from '@/platform/links';
import { type Drawn, savePicture } from '@/platform/savePicture';
import { billOf, openUnpaidOrders } from '@/services/orders/payments';
import type { PendingOrder } from '@/services/types';
import { knownMoney } from '@/shared/formats';
import { mapPayment } from '@/shared/texts/payment';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useText } from '@/store/hooks';
import { showAlert } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { Dialog } from '@/ui/Dialog';
import { Header } from '@/ui/Header';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { HeaderPicture } from '@/ui/pictures/HeaderPicture';
import { Picture } from '@/ui/pictures/Picture';
import { QrCode } from '@/ui/pictures/QrCode';
import { Ring } from '@/ui/Ring';
import { Screen } from '@/ui/Screen';
import { Tag } from '@/ui/Tag';
import { isPad, scale, screenHeight, screenWidth, size, tone } from '@/ui/theme';
import { useWaitingOrder } from './useWaitingOrder';

const texts = textTable({
  title: ['QR Code', 'QR Code'],
  status: ['Status', 'สถานะ'],
  waits: ['Pending Payment', 'รอการชำระเงิน '],
  unitholder: ['Unitholder Number', 'เลขที่ผู้ถือหน่วยลงทุน'],
  first: ['(Ref 1)', '(รหัสอ้างอิง 1)'],
  second: ['(Ref 2)', '(รหัสอ้างอิง 2)'],
  total: ['Grand total', 'จำนวนเงิน'],
  thb: [' THB', ' บาท'],
  save: ['Save QR Code', 'บันทึก QR Code'],
  please: ['Please save the QR Code', 'กรุณาบันทึกภาพ QR Code'],
  leave: ['Back to transaction', 'กลับไปยังรายการคำสั่งซื้อ'],
  saved: ['Success', 'บันทึกสำเร็จ'],
  savedText: ['The QR Code is saved.', 'QR Code ได้ถูกบันทึกแล้ว'],
  close: ['Close', 'ปิด'],
  deniedText: [
    'Please allow access to your photos\nin the settings of your device\nto save pictures\nin Varnel TH App',
    'กรุณาเปิดใช้งานคลังรูปภาพ\nที่การตั้งค่าบนอุปกรณ์ของคุณ\nก่อนเริ่มใช้งานระบบเซฟรูป\nใน Varnel TH App',
  ],
  ok: ['Ok', 'ตกลง'],
  notSaved: ['The QR Code could not be saved. Please take a screenshot.', 'บันทึก QR Code ไม่สำเร็จ กรุณาบันทึกหน้าจอแทน'],
  noCode: ['The QR Code could not be loaded.', 'โหลด QR Code ไม่สำเร็จ'],
  again: ['Try again', 'ลองอีกครั้ง'],
});

export default function ThaiQrPayment({ route: { params } }: PageProps<{ data: PendingOrder }>) {
  return params?.data ? <Bill order={params.data} /> : null;
}

/** The code of the order's bill, for its amount. Undefined while it is asked for, null where it can't be had. */
function useBill({ OrderId, OrderAmount }: PendingOrder) {
  const [bill, setBill] = useState<string | null>();
  const turn = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another amount has another code
  const load = useCallback(async () => {
    const asked = ++turn.current;
    setBill(undefined);
    const code = (await billOf(OrderId)) ?? null;
    if (asked === turn.current) setBill(code);
  }, [OrderId, OrderAmount]);
  useEffect(() => void load(), [load]);
  return { bill, load };
}

/** The bill of an order, to be paid with any bank's app. A message tells that it has been, or the order does. */
function Bill({ order: item }: { order: PendingOrder }) {
  const t = useText();
  const dispatch = useAppDispatch();
  const order = useWaitingOrder(item).order ?? item;
  const { bill, load } = useBill(order);
  const [saving, setSaving] = useState<'busy' | 'saved' | 'denied'>();
  const picture = useRef<ComponentRef<typeof View>>(null);
  const close = () => setSaving(undefined);
  const save = () =>
    savePicture(picture, `Varnel-${order.OrderId}`).then(setSaving, () => {
      close();
      dispatch(showAlert(t(texts.notSaved)));
    });
  const openSettings = () => {
    close();
    links.openSettings();
  };
  return (
    <>
      <Screen
        ground="blue"
        style={styles.page}
        header={<Header stepBarEnabled={false} headerTitle={t(texts.title)} onLeftPress={back} />}
        footer={<PrimaryButton content={t(texts.leave)} onPress={openUnpaidOrders} />}
      >
        <Card style={styles.card}>
          <View style={styles.row}>
            <AppText type="t14">{t(texts.status)}</AppText>
            <Tag kind="waits">{t(texts.waits).trim()}</Tag>
          </View>
          <References order={order} />
          {bill ? (
            <QrCode value={bill} size={scale(isPad ? 150 : 230)} mark={scale(isPad ? 35 : 50)} />
          ) : (
            <View style={styles.place}>
              {bill === null ? (
                <>
                  <AppText type="t14">{t(texts.noCode)}</AppText>
                  <PrimaryButton kind="small" content={t(texts.again)} onPress={load} />
                </>
              ) : (
                <Ring size={size(48)} />
              )}
            </View>
          )}
          <AppText type="t14" style={[styles.centred, { color: tone.loss }]}>
            {t(mapPayment.payment_qrNotice)}
          </AppText>
          <PrimaryButton
            kind="outline"
            style={styles.save}
            content={t(texts.save)}
            disabled={!bill}
            busy={saving === 'busy'}
            onPress={() => setSaving('busy')}
          />
        </Card>
        <AppText type="t14" style={[styles.centred, styles.white]}>
          {t(texts.please)}
        </AppText>
        <Dialog
          visible={saving === 'saved'}
          onClose={close}
          picture={<Picture of={success} on="white" width={size(120)} />}
          title={t(texts.saved)}
          text={t(texts.savedText)}
          actions={<PrimaryButton content={t(texts.close)} onPress={close} />}
        />
        <Dialog
          visible={saving === 'denied'}
          onClose={close}
          picture={<Picture of={warning} on="white" width={size(120)} />}
          title={t(mapPayment.payment_wecouldntprocess)}
          text={t(texts.deniedText)}
          actions={<PrimaryButton content={t(texts.ok)} onPress={openSettings} />}
        />
      </Screen>
      {saving === 'busy' && bill && <Saved order={order} bill={bill} picture={picture} onReady={save} />}
    </>
  );
}

function References({ order, color = tone.ink }: { order: PendingOrder; color?: string }) {
  const t = useText();
  const rows = [
    [texts.unitholder, texts.first, order.UnitholderId],
    [mapPayment.payment_orderNumber, texts.second, order.OrderId],
    [texts.total, undefined, knownMoney(order.OrderAmount, 2, t(texts.thb))],
  ] as const;
  return rows.map(([label, note, value]) => (
    <View key={label.english} style={styles.row}>
      <View>
        <AppText type="t14" style={{ color }}>
          {t(label)}
        </AppText>
        {note && (
          <AppText type="t12" style={{ color }}>
            {t(note)}
          </AppText>
        )}
      </View>
      <AppText type={note ? 'b16' : 'b20'} style={{ color }}>
        {value}
      </AppText>
    </View>
  ));
}

interface SavedProps {
  order: PendingOrder;
  bill: string;
  picture: Drawn;
  onReady: () => void;
}

/** The picture that is saved. It is drawn below the screen. */
function Saved({ order, bill, picture, onReady }: SavedProps) {
  const t = useText();
  const isTaken = useRef(false);
  const take = () => {
    if (!isTaken.current) onReady();
    isTaken.current = true;
  };
  return (
    <View ref={picture} collapsable={false} onLayout={take} aria-hidden style={styles.picture}>
      <HeaderPicture />
      <Picture of={wordmark} width={size(160)} />
      <AppText type="b24" style={styles.white}>
        {t(texts.title)}
      </AppText>
      <View style={styles.references}>
        <References order={order} color={tone.white} />
      </View>
      <QrCode value={bill} size={scale(isPad ? 130 : 250)} mark={scale(isPad ? 30 : 50)} />
      <AppText type="t14" style={[styles.centred, styles.white]}>
        {t(mapPayment.payment_qrNotice)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: size(16), paddingTop: size(8) },
  card: { gap: size(8) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size(16) },
  place: { height: scale(262), alignItems: 'center', justifyContent: 'center', gap: size(16) },
  save: { marginTop: size(8) },
  centred: { textAlign: 'center' },
  white: { color: tone.white },
  picture: {
    position: 'absolute',
    top: screenHeight * 2,
    width: screenWidth,
    alignItems: 'center',
    gap: size(24),
    padding: size(32),
    backgroundColor: tone.blue,
  },
  references: { alignSelf: 'stretch', gap: size(16) },
});
