/*
 * Shows what a page looks like when it loads, is empty, has failed or has come to an end. The
 * words come from one table of English and Thai pairs and are put into the current language by t.
 * Whole pages are set into Page, which gives them the height of a phone, while smaller notices
 * stand directly in their Part. No data is fetched: the figures are fixed samples, and the one
 * handler with an effect is the link of CallCenterNotice, which navigates back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import locked from '@/assets/pictures/notice-locked';
import notFound from '@/assets/pictures/notice-not-found';
import success from '@/assets/pictures/notice-success';
import warning from '@/assets/pictures/notice-warning';
import { back } from '@/navigation/go';
import { mapHelpScreen } from '@/shared/texts/help';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { CallCenterNotice } from '@/ui/CallCenterNotice';
import { Icon } from '@/ui/Icon';
import ImageOverlay from '@/ui/ImageOverlay';
import { NoticePage } from '@/ui/NoticePage';
import { PageTrouble } from '@/ui/PageTrouble';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Picture } from '@/ui/pictures/Picture';
import { Figures, ReceiptPage } from '@/ui/ReceiptPage';
import { Skeleton } from '@/ui/Skeleton';
import { StateNotice } from '@/ui/StateNotice';
import { size, tone } from '@/ui/theme';
import { Part } from '../Part';

const texts = textTable({
  loading: ['It loads', 'กำลังโหลด'],
  empty: ['Nothing is there', 'ไม่มีข้อมูล'],
  failed: ['It could not be loaded', 'โหลดไม่สำเร็จ'],
  noPicture: ['Without a picture of its own', 'ไม่มีภาพของตัวเอง'],
  noResult: ['No Result Found', 'ไม่พบผลการค้นหา'],
  editFilter: ['Edit Filter', 'แก้ไขตัวกรอง'],
  assessed: [
    'Congratulations!\nYou have completed\nyour risk assessment',
    'ยินดีด้วย!\nท่านได้ทำแบบประเมิน\nความเสี่ยงสำเร็จแล้ว',
  ],
  refused: ['We could not change your plan', 'เปลี่ยนแผนการลงทุนไม่สำเร็จ'],
  why: [
    'Another change is still on its way.\nPlease try again tomorrow.',
    'มีรายการก่อนหน้าที่ยังไม่เสร็จ\nกรุณาลองใหม่ในวันพรุ่งนี้',
  ],
  ok: ['Ok', 'ตกลง'],
  home: ['Back to home', 'กลับไปหน้าแรก'],
  completed: ['Transaction Completed', 'ทำรายการสำเร็จ'],
  reference: ['Reference ID SUB2612260187', 'เลขที่อ้างอิง SUB2612260187'],
  when: ['26-12-2026 at 09:41:07', '26-12-2026 เวลา 09:41:07'],
  mail: ['We’ll email you once your units are allotted.', 'เราจะแจ้งผลการจัดสรรหน่วยลงทุนให้ท่านทราบทางอีเมล'],
  details: ['Transaction details', 'รายละเอียดการทำรายการ'],
  fundName: ['Fund name', 'ชื่อกองทุน'],
  fund: ['Varnel Short-Term Fixed Income', 'วาร์\u2060เนล ตราสารหนี้ระยะสั้น'],
  paid: ['Amount paid', 'จำนวนเงินที่ชำระ'],
  amount: ['THB 50,000.00', '50,000.00 บาท'],
  bank: ['Bank', 'ธนาคาร'],
  effective: ['Effective date', 'วันที่มีผล'],
});

/** A whole page, as tall as on a phone. */
const Page = ({ children }: { children: ReactNode }) => <View style={styles.page}>{children}</View>;

export default function States() {
  const t = useText();
  // Shared by both NoticePages and the ReceiptPage. It has words but no onPress, so the sheet
  // gives these buttons nothing to do.
  const ok = { content: t(texts.ok) };
  // Some samples need odd input to reach their state. ImageOverlay gets a source without a uri,
  // which is the case of a fund with no picture. The filter button gets a row of icon and text as
  // its content, so label repeats the words as a plain string. PageTrouble gets an empty onRetry,
  // so trying again starts nothing. In Figures an entry is a label and a value, and the fund name,
  // the longest value, is also marked wide.
  return (
    <>
      <Part name="Skeleton" note={t(texts.loading)}>
        <Skeleton rows={3} />
      </Part>
      <Part name="StateNotice" note={t(texts.empty)}>
        <StateNotice
          picture={<Picture of={notFound} on="white" width={size(120)} />}
          title={t(texts.noResult)}
          action={
            <PrimaryButton
              kind="small"
              label={t(texts.editFilter)}
              content={
                <View style={styles.filter}>
                  <Icon name="filter" color={tone.white} />
                  <AppText type="b14" style={{ color: tone.white }}>
                    {t(texts.editFilter)}
                  </AppText>
                </View>
              }
            />
          }
        />
      </Part>
      <Part name="PageTrouble" note={t(texts.failed)}>
        <PageTrouble onRetry={() => {}} />
      </Part>
      <Part name="ImageOverlay" note={t(texts.noPicture)}>
        <ImageOverlay source={{}} style={styles.cover}>
          <AppText type="l30" style={{ color: tone.white }}>
            {t(texts.fund)}
          </AppText>
        </ImageOverlay>
      </Part>
      <Part name="NoticePage">
        <Page>
          <NoticePage picture={success} title={t(texts.assessed)} action={ok} />
        </Page>
        <Page>
          <NoticePage
            ground="grey"
            picture={warning}
            title={t(texts.refused)}
            text={t(texts.why)}
            action={ok}
            second={{ content: t(texts.home) }}
          />
        </Page>
      </Part>
      <Part name="CallCenterNotice">
        <Page>
          <CallCenterNotice
            picture={locked}
            title={t(mapHelpScreen.accountLocked)}
            text={t(mapHelpScreen.contactSupport)}
            link={{ content: t(texts.home), onPress: back }}
          />
        </Page>
      </Part>
      <Part name="ReceiptPage">
        <Page>
          <ReceiptPage
            title={t(texts.completed)}
            details={{
              title: t(texts.details),
              open: true,
              children: (
                <Figures
                  figures={[
                    [t(texts.fundName), t(texts.fund), 'wide'],
                    [t(texts.paid), t(texts.amount)],
                    [t(texts.bank), 'VUD'],
                    [t(texts.effective), '28-12-2026'],
                  ]}
                />
              ),
            }}
            action={ok}
          >
            <AppText type="b14">{t(texts.reference)}</AppText>
            <AppText type="t14" style={styles.when}>
              {t(texts.when)}
            </AppText>
            <AppText type="t14">{t(texts.mail)}</AppText>
          </ReceiptPage>
        </Page>
      </Part>
    </>
  );
}

/**
 * The side margins of -24 let page and cover reach past the content around them on both sides. In
 * cover a padding of 24 takes that back for the words: -24 + 24 = 0, so they line up with the text
 * outside while the ground runs wider. There flex-end sets the words at the foot, and overflow
 * cuts off what goes beyond the 235 of height. A change to one of the two numbers needs the same
 * change to the other.
 */
const styles = StyleSheet.create({
  when: { marginBottom: size(16), color: tone.grey },
  page: { height: size(844), marginHorizontal: size(-24) },
  cover: {
    height: size(235),
    marginHorizontal: size(-24),
    padding: size(24),
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  filter: { flexDirection: 'row', alignItems: 'center', gap: size(8) },
});
